import { launchBrowser } from '@tools/browser';
import { standInScript } from '@tools/hosts/standInScript';
import { openSite } from '@tools/site';
import { plantSave } from '@tools/soak/kills';
import { expect, test } from 'vitest';
import { Platform } from '@/platform/BasePlatform';
import { Player } from '../Player';

const { ANDROID_233, GOOGLE, WECHAT, BYTEDANCE, KuaiShou, BiliBili, OPPO, VIVO, PPX, Ios, Implode, H5d233 } = Platform;
const HOSTS = [GOOGLE, ANDROID_233, WECHAT, BYTEDANCE, KuaiShou, BiliBili, OPPO, VIVO, PPX, Ios, Implode, H5d233];
const POTIONS = 'Ventrel:MedicineData';

test.each(HOSTS)('the build for %s pays for a video once and keeps it', async (platform) => {
  const site = await openSite(platform);
  const browser = await launchBrowser();
  try {
    const context = await browser.newContext({ viewport: { width: 270, height: 480 } });
    const page = await context.newPage();
    await page.addInitScript(await standInScript(platform));
    await plantSave(page, 40);
    await page.goto(`${site.url}?video=twice&host=yes&pay=yes&language=en`);
    const player = new Player(page);
    await player.begin(1);
    await page.evaluate(() => window.game.speed(1));
    await player.tap('UIHome/ndRight/btnProp');
    await player.tap('potion');
    const potions = () => page.evaluate((key) => JSON.stringify(window.game.records()[key]), POTIONS);
    const before = await potions();
    await expect.poll(potions).not.toBe(before);
    const after = await potions();
    await player.reload(1);
    expect(await potions()).toBe(after);
    await player.expectNoErrors();
  } finally {
    await browser.close();
    await site.close();
  }
});

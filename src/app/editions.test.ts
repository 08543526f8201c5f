/*
 * Asks editionLogo for every pair of edition and language and expects each name it returns among
 * the bundled logos.
 */
import logos from '@content/main/load/pictures/logo';
import { afterEach, expect, it } from 'vitest';
import { LanguageType } from '@/framework';
import { AppName, PlatformSetting } from '@/platform';
import { editionLogo } from './editions';

const { currentApp } = PlatformSetting;
afterEach(() => void Object.assign(PlatformSetting, { currentApp }));

it('has the picture of every edition’s logo', () => {
  const wanted = Object.values(AppName).flatMap((edition) => {
    PlatformSetting.currentApp = edition;
    // An edition without an entry would yield an empty name, which the filter drops.
    return Object.values(LanguageType).map(editionLogo).filter(Boolean);
  });
  expect(Object.keys(logos)).toEqual(expect.arrayContaining(wanted));
});

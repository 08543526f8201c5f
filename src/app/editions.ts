/*
 * Looks up logo and rights line by the current app in one partial table. Both functions read the
 * setting at each call and answer an empty string for an app that has no entry.
 */
import { LanguageType } from '@/framework';
import { AppName, Platform, PlatformSetting, runsOn } from '@/platform';

interface Edition {
  /** A picture of the bundle "load". */
  logo: string;
  /** Who holds the rights. */
  rights: string;
}

const RIGHTS = '© Gear Ages';
const EDITIONS: Partial<Record<AppName, Edition>> = {
  [AppName.Main]: { logo: 'qx_jz_logo1', rights: RIGHTS },
  [AppName.TALMI]: { logo: 'qx_jz_logo2', rights: RIGHTS },
  [AppName.KORVEN]: { logo: 'qx_jz_logo3', rights: RIGHTS },
  [AppName.PRESK]: { logo: 'qx_jz_logo4', rights: RIGHTS },
  [AppName.BOVRA]: { logo: 'qx_jz_logo5', rights: RIGHTS },
  [AppName.NELTO]: { logo: 'qx_jz_logo6', rights: RIGHTS },
};
/** The name is written differently there. */
const VARIANTS: Partial<Record<LanguageType, string>> = {
  [LanguageType.zh_tw]: '_fz',
  [LanguageType.en]: '_en',
  [LanguageType.jp]: '_jp',
};

export function editionLogo(language: LanguageType): string {
  const { currentApp } = PlatformSetting;
  const logo = EDITIONS[currentApp]?.logo ?? '';
  // Only this one combination adds a language ending: `en` gives qx_jz_logo1_en, while a language
  // outside VARIANTS keeps plain qx_jz_logo1.
  const hasVariants = currentApp === AppName.Main && runsOn(Platform.GOOGLE);
  return hasVariants ? logo + (VARIANTS[language] ?? '') : logo;
}

export const editionRights = (): string => EDITIONS[PlatformSetting.currentApp]?.rights ?? '';

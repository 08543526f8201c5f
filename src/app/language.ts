import type { Host } from '@/engine';
import { LanguageType } from '@/framework';
import { pageLanguage } from '@/host/PageNotice';

/** The player's language once more, outside of the record: the first picture of a start needs it. */
const KEY = 'language';

const known = (language: string | null): LanguageType | null =>
  Object.values(LanguageType).find((one) => one === language) ?? null;

/** Asked for in the page's address: play tests and translators do that. */
export const wantedLanguage = (host: Host): LanguageType | null => known(host.query(KEY));

/** What the game speaks until the player's record is loaded. */
export const startLanguage = (host: Host): LanguageType =>
  wantedLanguage(host) ?? known(host.storage.get(KEY)) ?? (pageLanguage(host.language()) as LanguageType);

export const rememberLanguage = (host: Host, language: LanguageType): void => host.storage.set(KEY, language);

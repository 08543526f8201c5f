/** Of the main world, in the device's storage; the server does without it. */
export const MAIN_CACHE = 'Ventrel:';

export const cloudKey = (key: string): string => key.replace(MAIN_CACHE, '').trim();

/** Where the device keeps a record of the copy. */
export const ownKey = (key: string): string => (key.includes(':') ? key : MAIN_CACHE + key);

/** What the server has of a cleared record. */
export const CLEARED = '{}';

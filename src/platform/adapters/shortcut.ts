import type { MiniGameHost } from './MiniGameHost';

/** The one answer for which the game pays. */
export const ADDED = '桌面图标添加成功';
export const NOT_ADDED = '桌面图标添加失败';

/** Asks a host for a shortcut on the phone's home screen. */
export function askShortcut(host: MiniGameHost, cb?: (text: string) => void): void {
  const request = { success: () => cb?.(ADDED), fail: () => cb?.(NOT_ADDED) };
  if (host.addShortcut) host.addShortcut(request);
  else if (host.installShortcut) host.installShortcut({ ...request, message: '添加到桌面，方便下次启动' });
  else cb?.(NOT_ADDED);
}

import { buildSettings } from '../buildSettings';
import type { MiniGameHost } from './MiniGameHost';

/** The makers' file about the host; the first start only brings it along for the next. Their counter reads it. */
export function readHostData(host: MiniGameHost, filePath: string): void {
  const data = {};
  Object.assign(globalThis, { ovfile: data });
  const fail = (): void => host.downloadFile?.({ url: `${buildSettings.fileServer}/data.json`, filePath, fail() {} });
  const success = (file: { data: string }): void => {
    try {
      Object.assign(data, JSON.parse(file.data));
    } catch {
      fail();
    }
  };
  if (host.readFile) host.readFile({ filePath, encoding: 'utf8', success, fail });
  else fail();
}

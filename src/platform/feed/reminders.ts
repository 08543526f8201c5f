import type { MiniGameHost } from '../adapters/MiniGameHost';

/** The host asks the player whether the game may send these messages. */
export function askToRemind(host: MiniGameHost, tmplIds: readonly string[], accepted: () => void): void {
  host.requestSubscribeMessage?.({
    tmplIds,
    success: (answers) => {
      if (tmplIds.some((id) => answers[id] === 'accept')) accepted();
    },
  });
}

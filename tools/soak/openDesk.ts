/*
 * Starts a virtual screen and a sound server with a null sink, waits until both are ready, and
 * hands out the environment that leads programs to them. Whoever opens a desk must close it, which
 * ends both programs and removes their directory.
 */
import { type ChildProcess, spawn } from 'node:child_process';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { fileOf } from './fileOf';

export interface Desk {
  /** For the programs that stand on it. */
  env: NodeJS.ProcessEnv;
  close(): void;
}

/** A screen that nobody sees and a loudspeaker that nobody hears: without one, browsers draw or play nothing. */
export async function openDesk(): Promise<Desk> {
  const dir = mkdtempSync(join(tmpdir(), 'gear-ages-'));
  const socket = join(dir, 'sound');
  const screen = spawn('Xvfb', ['-displayfd', '3', '-screen', '0', '600x800x24'], {
    stdio: ['ignore', 'ignore', 'ignore', 'pipe'],
  });
  const modules = ['module-null-sink', `module-native-protocol-unix socket=${socket} auth-anonymous=1`];
  const options = ['-n', '--daemonize=no', '--exit-idle-time=-1', '--use-pid-file=no'];
  const sound = spawn('pulseaudio', [...options, ...modules.flatMap((name) => ['-L', name])], { stdio: 'ignore' });
  // Xvfb chooses a free display and writes its number to pipe 3: "7" and a line break become ":7".
  // A program that can't be started rejects instead.
  const display = await new Promise<string>((resolve, reject) => {
    screen.stdio[3]!.on('data', (number) => resolve(`:${String(number).trim()}`));
    for (const program of [screen, sound] as ChildProcess[]) program.once('error', reject);
  });
  // The socket appears once the server listens; if the server exits before that, this throws.
  await fileOf(sound, socket);
  return {
    env: { ...process.env, DISPLAY: display, PULSE_SERVER: `unix:${socket}` },
    close() {
      screen.kill();
      sound.kill();
      rmSync(dir, { recursive: true, force: true });
    },
  };
}

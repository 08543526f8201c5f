import type { MissionRow, StoryRow } from '@/player/tables/rows';
export interface Mission {
  title: string;
  /** {0} is the time left, {1} the age to reach. */
  text: string;
  /** Picture `comic` + this number. */
  comic: number;
  days: number;
  talk: [speaker: number, text: string][];
}

interface StoryTables {
  storyMissionCfg: readonly MissionRow[];
  storyCfg: readonly StoryRow[];
}

/**
 * The tables of a story. Mission n asks for age n + 1 of the first time line. `speakers` are the names by number of the
 * picture; some stand on the right.
 */
export const storyTables = (missions: Mission[], speakers: string[], right: ReadonlySet<number>): StoryTables => ({
  storyMissionCfg: missions.map(({ title, text, comic, days }, i) => ({
    id: i + 1,
    typeNum: [1, i + 2],
    taskTime: days,
    nextTask: 50 + 25 * i,
    StoryTitle: title,
    Story: text,
    ComicImg: `comic${comic}`,
  })),
  storyCfg: missions
    .flatMap(({ talk }, chapter) =>
      talk.map(([speaker, Text], i) => ({
        Chapter: chapter + 1,
        // 2 holds the dialogue for a moment after the line.
        Position: i === talk.length - 2 ? 2 : 1,
        Side: right.has(speaker) ? 2 : 1,
        Speaker: speaker,
        Name: speakers[speaker]!,
        Text,
      })),
    )
    .map((row, i) => ({ id: i + 1, ...row })),
});

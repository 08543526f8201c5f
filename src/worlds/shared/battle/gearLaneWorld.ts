import { GEAR_TOOLS, type LaneWorld, WIND_UPS } from '@/lane';

/** A world whose soldiers come from a gear board. All three may first be asked for when a battle begins. */
export const gearLaneWorld = (
  tables: () => LaneWorld['tables'],
  player: () => LaneWorld['player'],
  board: () => Pick<LaneWorld, 'level' | 'soldiers'>,
  windUps: LaneWorld['windUps'] = WIND_UPS,
): LaneWorld => ({
  get tables() {
    return tables();
  },
  get player() {
    return player();
  },
  get level() {
    return board().level;
  },
  get soldiers() {
    return board().soldiers;
  },
  paysLevels: true,
  sellsSoldiers: false,
  tools: GEAR_TOOLS,
  windUps,
});

import { emGearState, emRotationDir } from '../VentrelGameStu';
import type { GearBoard } from './GearBoard';
import { speedAfter, type Turning, timeFor } from './turning';
import type { VentrelGearCtrlData } from './VentrelGearCtrlData';
import { DIRECTIONS, emGridDirection } from './VentrelMapGrids';

const FACING: Readonly<Record<number, emGridDirection>> = {
  0: emGridDirection.Right,
  90: emGridDirection.Up,
  180: emGridDirection.Left,
  270: emGridDirection.Down,
};

/** Where an angle points; null between the four directions. */
export function directionOf(angle: number): emGridDirection | null {
  return FACING[(Math.round(angle % 360) + 360) % 360] ?? null;
}

/**
 * What the board does by itself. Pointers go round in quarter turns; one that ends facing a gear makes all gears that are
 * linked with it turn by one step, each against its neighbours. Every finished step fills soldier and tool gears a bit.
 */
export class GearMachine {
  constructor(private readonly board: GearBoard) {}

  update(dt: number): void {
    const { grid, level } = this.board;
    if (level.getState() !== emGearState.Playing) return;
    const speed = level.getAngleSpeedMul();
    const gears = grid.getGears();
    for (const gear of gears) if (gear.isPointer) this.turn(gear, dt, speed);
    for (const gear of gears) if (!gear.isPointer) this.turn(gear, dt, speed);
  }

  private turn(gear: VentrelGearCtrlData, dt: number, speed: number): void {
    let left = dt;
    while (left > 0 && !gear.isRotationCompleted()) {
      left = gear.updateAngle(left, speed);
      if (!gear.isRotationCompleted()) return;
      if (gear.isPointer) this.point(gear);
      else {
        this.charge(gear);
        gear.nextStep();
      }
    }
  }

  /** The end of a quarter turn. */
  private point(pointer: VentrelGearCtrlData): void {
    const { grid, listener } = this.board;
    const direction = directionOf(pointer.angle);
    const cell = grid.gridMap?.getGridByDirectionIndex(pointer.gridIndex, direction) ?? -1;
    const struck = grid.getGear(cell);
    pointer.setPointerColliderGear(!!struck);
    if (struck) this.pointerMotivation(pointer.gridIndex);
    listener?.pointed?.(pointer, direction, struck);
  }

  /** All gears that are linked with a pointer, not through another one, make a step. */
  pointerMotivation(cell: number): void {
    const { grid } = this.board;
    const moved = [cell];
    let ring = [cell];
    let direction = emRotationDir.AntiClockwise;
    while (ring.length > 0) {
      const next: number[] = [];
      for (const index of ring) {
        for (const neighbour of grid.gridMap?.getFourIndex(index) ?? []) {
          const gear = grid.getGear(neighbour);
          if (!gear || gear.isPointer || moved.includes(neighbour)) continue;
          moved.push(neighbour);
          next.push(neighbour);
          gear.startStep(direction);
        }
      }
      ring = next;
      direction = -direction;
    }
  }

  private charge(gear: VentrelGearCtrlData): void {
    const { board } = this;
    if (!gear.isCanAddEnergy() || !board.grid.isLinkToPointer(gear.gridIndex)) return;
    gear.addEnergy();
    board.listener?.charged?.(gear);
    if (gear.isFullEnergy()) board.release(gear);
  }

  // ---------------------------------------------------------------------------------------------- what it is worth

  /** How often a gear puts something out at the board's present speed. */
  outputsPerMinute(gear: VentrelGearCtrlData): number {
    return this.stepsPerMinute(gear) * gear.energyPerStep * this.board.level.getAngleSpeedMul();
  }

  private stepsPerMinute({ gridIndex }: VentrelGearCtrlData): number {
    const { grid } = this.board;
    const { pointerGearIndexs } = grid;
    const links: number[] = [gridIndex];
    grid.findLinks(gridIndex, links, pointerGearIndexs);
    const drives = (pointer: number) => grid.gridMap?.getFourIndex(pointer).some((index) => links.includes(index));
    return pointerGearIndexs.reduce((sum, cell) => sum + (drives(cell) ? this.blowsPerMinute(cell) : 0), 0);
  }

  private blowsPerMinute(cell: number): number {
    const { grid } = this.board;
    const pointer = grid.getGear(cell);
    if (!pointer) return 0;
    const { maxAngleSpeed, angleAcc, angleColliderSpeed, gearAngleSpeedStep } = pointer;
    const hits = DIRECTIONS.map((side) => !!grid.getGear(grid.gridMap!.getGridByDirectionIndex(cell, side)));
    const round = { time: 0, speed: maxAngleSpeed };
    // Clockwise from the left. The first time round it gets into its rhythm.
    const order = [emGridDirection.Left, emGridDirection.Up, emGridDirection.Right, emGridDirection.Down];
    for (let lap = 0; lap < 2; lap++) {
      round.time = 0;
      for (const side of order) {
        const turning: Turning = { angleSpeed: round.speed, maxAngleSpeed, angleAcc };
        const time = timeFor(gearAngleSpeedStep, turning);
        round.time += time;
        round.speed = hits[side] ? angleColliderSpeed : speedAfter(time, turning);
      }
    }
    return (60 * hits.filter(Boolean).length) / round.time;
  }
}

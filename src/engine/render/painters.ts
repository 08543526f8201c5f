/*
 * Finds the painter for a component. A table pairs drawable classes with painter classes, and the
 * lookup builds a new painter around the part from the first pair that fits.
 */
import type { Component } from '../Component';
import { Skeleton } from '../Skeleton';
import { Drawable } from '../ui/Drawable';
import { Graphics } from '../ui/Graphics';
import { MeshSprite } from '../ui/MeshSprite';
import { Particles } from '../ui/Particles';
import { Sprite } from '../ui/Sprite';
import { TextDrawable } from '../ui/TextDrawable';
import { Trail } from '../ui/Trail';
import { GraphicsPainter } from './GraphicsPainter';
import { MeshPainter } from './MeshPainter';
import type { Painter, Studio } from './Painter';
import { ParticlesPainter } from './ParticlesPainter';
import { SkeletonPainter } from './SkeletonPainter';
import { SpritePainter } from './SpritePainter';
import { TextPainter } from './TextPainter';
import { TrailPainter } from './TrailPainter';

// biome-ignore lint/suspicious/noExplicitAny: each painter takes its own kind of component
type PainterClass = new (part: any, studio: Studio) => Painter;

/**
 * The first match wins and instanceof also accepts subclasses, so a class that extends another one
 * in this list has to stand before it.
 */
const PAINTERS: [abstract new () => Drawable, PainterClass][] = [
  [Sprite, SpritePainter],
  [Skeleton, SkeletonPainter],
  [TextDrawable, TextPainter],
  [MeshSprite, MeshPainter],
  [Graphics, GraphicsPainter],
  [Particles, ParticlesPainter],
  [Trail, TrailPainter],
];

/**
 * Gives null for a component that is no Drawable and for a Drawable that no entry fits.
 */
export function painterFor(part: Component, studio: Studio): Painter | null {
  const found = part instanceof Drawable && PAINTERS.find(([type]) => part instanceof type);
  return found ? new found[1](part, studio) : null;
}

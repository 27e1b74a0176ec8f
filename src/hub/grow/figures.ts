import { sequence, turnTo, wait } from '../../engine/actions.ts';
import { attachScript } from '../../engine/bind.ts';
import type { Component } from '../../engine/component.ts';
import type { Node } from '../../engine/node.ts';
import { Pastime } from '../../engine/pastimes.ts';
import { picturesIn } from '../../engine/pictures.ts';
import { node, type Placing, type Plan } from '../../engine/plan.ts';
import { Sprite } from '../../engine/sprite.ts';
import { addressOf, textures } from '../../engine/textures.ts';
import { tryAgain } from '../../engine/tryAgain.ts';
import house from './house.svg';
import role from './role.svg';
import wife from './wife.svg';

// Hero, house and companions are put together from pictures that are fetched when it is known who or what is to be seen.

/** All their pictures by resource path. */
const resources = new Map(
  [role, house, wife].flatMap(picturesIn).map(picture => [picture.path.replace(/\.[^.]+$/, ''), picture]),
);

export const addressAt = (path: string) => addressOf(resources.get(path)!);

/** A part of a figure: blank until somebody is shown. */
export const part = (name: string, placing: Placing = {}, ...children: Plan[]) =>
  node(name, { with: () => [new Sprite()], ...placing }, ...children);

/** Some parts under a script that knows them by their names. */
export const figure =
  (Script: new () => Component, name: string, placing: Placing, ...parts: Plan[]): Plan =>
  pictures => {
    const root = node(name, placing, ...parts)(pictures);
    attachScript(root, new Script());
    return root;
  };

/** Which part shows the picture of which path. */
export type Looks = readonly (readonly [part: Node, path: string])[];

/**
 * Shows the pictures when the last one is here, so that nobody is seen without a head or a face; those that can't be had
 * keep nobody waiting, and come later. Calls back when anything is to be seen, and tells whether that is the whole figure. By
 * then it may have become somebody else: `stays` tells whether it still wants them.
 */
export function show(
  figure: Component,
  looks: Looks,
  stays: () => boolean,
  shown: (isWhole: boolean) => void = () => {},
  pause?: number,
) {
  const again = figure.whileHere((next: number) => stays() && show(figure, looks, stays, shown, next));
  const ready: Looks[number][] = [];
  let awaited = looks.length;
  for (const look of looks) {
    const come = figure.whileHere((fault?: Error) => {
      if (!fault) ready.push(look);
      if (--awaited > 0 || !stays()) return;
      for (const [part, path] of ready) {
        const { width, height } = resources.get(path)!;
        part.get(Sprite)!.picture = addressAt(path);
        Object.assign(part, { width, height });
      }
      if (ready.length > 0) shown(ready.length === looks.length);
      if (ready.length < looks.length) tryAgain(again, pause);
    });
    textures.ask(addressAt(look[1]), come);
  }
}

const swaying = () => sequence(turnTo(0.7, 4), wait(0.2), turnTo(0.7, -2), wait(0.2), turnTo(0.3, 0));

/** From now on the head sways when it is its turn. */
export const sway = (head: Node) => head.get(Pastime) ?? head.attach(new Pastime(swaying));

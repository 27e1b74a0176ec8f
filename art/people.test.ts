/*
 * Draws people, animals and loose pieces in many combinations and relies on compose to throw where
 * a choice fits no part, so a test without an expect checks just that. Which kinds there are is
 * read from the ids of the cast, so a newly drawn pose or hat is covered without a change here.
 * The last checks look at the drawing itself: its content for people known by a trade, its
 * measures for a pose.
 */
import { expect, test } from 'vitest';
import { compose, readCast } from '../tools/press/drawing.ts';

const cast = readCast();
/**
 * An id like grown-lying gives lying for the group grown; hyphens further on stay in the kind.
 */
const kinds = (group: string) =>
  [...cast.keys()].filter(id => id.startsWith(`${group}-`)).map(id => id.slice(group.length + 1));

const people = ['man', 'woman', 'old-man', 'old-woman', 'boy', 'girl', 'baby'];
const poses = kinds('grown');

/** Draws a person with these choices; a choice that some part doesn't know is an error. */
const draw = (who: string, choices: Record<string, string>) =>
  compose(
    {
      attributes: { id: who },
      children: [{ name: 'use', attributes: { href: `cast:${who}`, ...choices }, children: [] }],
    },
    new Map(),
    cast,
  );

test('everybody can take every pose, with any arms, in any clothes', () => {
  for (const who of people)
    for (const pose of poses) {
      // Arms and clothes vary one after the other, not together, so the number of drawings is a
      // sum and not a product.
      for (const arms of kinds('arms')) draw(who, { pose, arms });
      for (const wear of kinds('wear')) draw(who, { pose, wear });
    }
});

test('every mood, hairdo, pin, beard, hat and pair of glasses is there from all sides', () => {
  // Left is the attribute, right the group of ids with its values. Beware of face: as an attribute
  // it takes the kinds of head, while the kinds of the group face are moods.
  const choices = { mood: 'face', hairdo: 'hairdo', pin: 'pin', beard: 'beard', hat: 'hat', glasses: 'glasses' };
  for (const [choice, group] of Object.entries(choices))
    for (const kind of kinds(group))
      for (const face of kinds('head')) draw('girl', { pose: 'head', face, [choice]: kind });
});

test('animals, clouds and ghosts take the moods of people', () => {
  for (const who of ['dog', 'hen', 'fish', 'frog', 'giraffe', 'cloud-face', 'ghost'])
    for (const mood of kinds('face').filter(mood => mood !== 'off')) draw(who, { mood });
});

test('everybody comes in every build, with any shape of the head, in any cloak and pattern', () => {
  const choices = { build: 'build', head: 'skull', cloak: 'cloak', pattern: 'motif' };
  for (const [choice, group] of Object.entries(choices))
    for (const kind of kinds(group)) for (const pose of poses) draw('man', { wear: 'robe', pose, [choice]: kind });
});

test('whoever is only called something looks like nobody else, and always the same', () => {
  const trades = ['baker', 'barber', 'tailor', 'pilot', 'singer', 'farmer', 'sailor', 'nurse', 'judge', 'clown'];
  const look = (who: string, like: string, choices = {}) => {
    // The trade comes last, so it can't be overridden by the other choices.
    const { children } = draw(who, { ...choices, like });
    // The trade is struck out, since its mere name in the text would make two equal drawings count
    // as different.
    return JSON.stringify(children).replaceAll(`"like":"${like}"`, '');
  };
  for (const who of people) {
    const looks = trades.map(trade => look(who, trade));
    expect(new Set(looks).size).toBe(trades.length);
    // Drawing all of them a second time would expose a look that depends on chance or on what was
    // drawn before.
    expect(trades.map(trade => look(who, trade))).toEqual(looks);
  }
  // A skin that is chosen outright must show even though the trade is given as well.
  expect(look('man', 'baker', { skin: '#123456' })).toContain('#123456');
});

test('what comes off is a picture of its own', () => {
  // The piece takes the place of the person here, and has to manage without any choices.
  for (const group of ['hairdo', 'beard', 'hat', 'glasses', 'garment'])
    for (const kind of kinds(group)) draw(`${group}-${kind}`, {});
});

test('a person is as large as the pose', () => {
  const { width, height } = draw('man', { pose: 'lying' }).attributes;
  expect(Number(width)).toBeGreaterThan(2 * Number(height));
});

import { drag, hold, pinch, rub, shake, tap, taps } from '../../engine/testing/play.ts';
import { count, enter, write } from '../../level/testing/handIn.ts';
import { solve } from '../../level/testing/solve.ts';

solve({
  LevelPell6_1: { wrong: tap('study'), win: drag('glasses', [0, -260]), or: drag('glasses', [-180, 0]) },
  LevelPell6_2: { wrong: count(10), win: [taps(3, 'pig'), count(10)], or: [shake(), count(10)] },
  LevelPell6_3: { wrong: write('51808'), win: write('80812') },
  LevelPell6_7: { wrong: drag('dog', 'moon'), win: drag('moon', 'dog') },
  LevelPell6_8: { wrong: hold('rightBox', 1.4), win: hold('rightBox', 1.6), or: drag('sign', 'rightBox') },
  LevelPell6_9: { wrong: drag('girl1', 'boy1'), win: drag('mountain2', 'rightCollider') },
  LevelPell6_10: { wrong: tap('finger'), win: [drag('crocodile', [0, -100]), tap('finger')] },
  LevelPell6_12: { wrong: drag('man', 'photo'), win: rub('collider', 5) },
  LevelPell6_13: { wrong: tap('river'), win: drag('fish', 'collider'), or: [drag('collider', 'fish')] },
  LevelPell6_16: { wrong: taps(2, 'bucket'), win: taps(3, 'bucket') },
  LevelPell6_26: { wrong: drag('boy', 'box'), win: drag('text2', 'box') },
  LevelPell6_27: {
    wrong: tap('light'),
    win: drag('bulb', [0, -60]),
    or: [drag('bulb', [0, -30]), drag('bulb', [0, -30])],
  },
  LevelPell6_28: { wrong: drag('hats/0', [0, 100]), win: drag('rightHat', [0, 120]), or: drag('rightHat', [-100, 0]) },
  LevelPell6_29: {
    wrong: drag('sun', 'match'),
    win: drag('megaloscope', [-180, 185]),
    or: drag('megaloscope', [-263, 273]),
  },
  LevelPell6_30: {
    wrong: tap('btn'),
    win: [drag('btn', [-160, 110]), tap('barbell_small')],
    or: [drag('btn', [0, -100]), tap([-90, -330])],
  },
  LevelPell6_31: { wrong: tap('gf'), win: pinch('gf'), or: pinch('gf', 280, 130) },
  LevelPell6_32: { wrong: drag('bag', 'girl'), win: drag('dogfood', 'girl'), or: drag('dogfood', 'dog') },
  LevelPell6_33: { wrong: drag('animal/1', 'left'), win: drag('animal/0', 'left') },
  LevelPell6_40: { wrong: tap('apple2/0'), win: [0, 1, 2, 3, 4].map(index => tap(`apple1/${index}`)) },
  LevelPell6_41: { wrong: drag('wheel3', 'wheel1'), win: drag('wheel1', 'wheel2') },
  LevelPell6_42: { wrong: drag('lighter', 'rocket'), win: drag('fire', 'rocket') },
  LevelPell6_43: { wrong: tap('mouse'), win: tap('dinosaur') },
  LevelPell6_44: { wrong: enter('8'), win: enter('13') },
  LevelPell6_45: { wrong: drag('fire', 'boots'), win: drag('fire', 'text2') },
  LevelPell6_46: { wrong: drag('flower', 'sun'), win: drag('clouds', [-260, 0]), or: drag('clouds', [0, 140]) },
  LevelPell6_52: { wrong: drag('scissors', 'pot'), win: tap('on') },
  LevelPell6_66: { wrong: tap('equation'), win: tap('title_1') },
  LevelPell6_67: { wrong: tap('dogs/2'), win: [drag([0, -400], [-200, 0]), tap('dogs/3')] },
  LevelPell6_68: { wrong: drag('flag', 'ox1'), win: drag('flag', 'head') },
  LevelPell6_69: { wrong: tap('pool'), win: tap('cover') },
});

// The right thing, only tapped, counts without a puzzled face.
solve({
  LevelPell6_26: { costly: 'silently', win: [tap('text2'), drag('text2', 'box')] },
  LevelPell6_45: { costly: 'silently', win: [tap('text2'), drag('text2', 'fire')] },
});

// The rabbit has only just missed the pan: there is still the one throw.
solve({ LevelPell6_33: { win: [drag('animal/1', [-140, 230]), drag('animal/0', 'left')] } });

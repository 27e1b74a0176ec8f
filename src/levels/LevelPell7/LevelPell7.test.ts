import { atOnce, drag, flick, hold, inTurn, rub, spread, tap, taps, tilt, wait } from '../../engine/testing/play.ts';
import { count, enter } from '../../level/testing/handIn.ts';
import { solve } from '../../level/testing/solve.ts';

solve({
  LevelPell7_1: { wrong: drag('stone', 'elephant1'), win: drag('stone', 'elephant2') },
  LevelPell7_2: {
    costly: true,
    wrong: spread('envelope', 60, 120),
    win: [spread('envelope', 60, 120), spread('envelope', 60, 110)],
    or: atOnce(drag([0, -80], [0, -60]), drag([0, -20], [0, 60])),
  },
  LevelPell7_3: { costly: 'silently', wrong: tap('girl'), win: taps(5, 'mosquito') },
  LevelPell7_4: {
    wrong: drag('tankMin', [0, 120]),
    win: [drag('tankMin', 'tankMax'), wait(0.3), tap('btn')],
    or: [drag('ours', 'theirs'), wait(0.3), tap('btn')],
  },
  LevelPell7_5: { wrong: tap('chart'), win: rub('dizzy') },
  LevelPell7_6: {
    wrong: tap('itemA'),
    win: [drag('itemC', [0, 250]), wait(1), tap('rightAnswer')],
    or: tap([0, 30]),
  },
  LevelPell7_7: {
    wrong: drag('barbell', [0, 150]),
    win: atOnce(drag([-100, -100], [0, 260]), drag([100, -100], [0, 260])),
  },
  LevelPell7_8: { wrong: tap('btnA'), win: tap('btnB') },
  LevelPell7_9: { wrong: tap('btn'), win: taps(3, 'tankMax') },
  LevelPell7_10: { wrong: tap('pisa'), win: taps(3, 'bigben1') },
  LevelPell7_11: { wrong: tap('pirate'), win: drag('question', 'pirate') },
  LevelPell7_12: { wrong: drag('pic2', [0, -200]), win: drag('pic1', [0, -240]), or: drag('pic1', [-190, 0]) },
  LevelPell7_13: { costly: 'silently', wrong: tap('tankMax'), win: [spread('tankMin', 40, 140), tap('btn')] },
  LevelPell7_14: { wrong: drag('candle', 'wood'), win: tap('text') },
  LevelPell7_15: { wrong: tap('ok'), win: count(1) },
  LevelPell7_16: {
    wrong: tap('btn'),
    win: [drag('focus', 'butterfly'), tap('btn')],
    or: [tap('butterfly'), wait(0.3), tap('btn')],
  },
  LevelPell7_17: { wrong: drag('cake', 'girl'), win: [flick('hinder', [0, -120]), wait(0.5), drag('cake', 'girl')] },
  LevelPell7_18: { wrong: tap('ok'), win: count(7) },
  LevelPell7_19: { wrong: tap('egg'), win: atOnce(hold('egg', 0.5), inTurn(wait(0.2), hold('tomato', 0.3))) },
  LevelPell7_20: { wrong: drag('girl', 'bike'), win: drag('bike', [290, 0]) },
  LevelPell7_21: { wrong: tap('pool'), win: drag('bag', 'pool') },
  LevelPell7_22: {
    wrong: tap('btn'),
    win: [tap('girls/0'), tap('girls/1'), tap('girls/2'), tap('girls/3'), tap('btn')],
  },
  LevelPell7_23: { wrong: drag('man', 'girl'), win: tap('knee'), or: drag('man', [0, -100]) },
  LevelPell7_24: { wrong: tap('pigs/pig1'), win: spread('man') },
  LevelPell7_25: { wrong: tap('sofa'), win: [tap('curtain_close'), drag('pillow', [0, 160]), drag('hair', [0, 130])] },
  LevelPell7_26: {
    wrong: [tap('phone'), tap('close'), enter('110'), tap('frameClose')],
    win: [tap('phone'), tap('close'), enter('666#706')],
  },
  LevelPell7_27: {
    wrong: drag('wig', 'girl'),
    win: [drag('bag', [-140, 170]), tap('button')],
    or: [drag('bag', [-130, 0]), tap('button')],
  },
  LevelPell7_28: {
    costly: 'silently',
    wrong: drag('cat_2', 'frame'),
    win: [drag('cat_2', 'fish_3'), drag('cat_2', 'frame')],
  },
  LevelPell7_29: {
    wrong: [tap('nine'), tap('six'), tap('three'), tap('resultLab/ok')],
    win: [tap('nine'), tap('nine'), tap('nine'), tap('resultLab/ok')],
  },
  LevelPell7_30: { wrong: tap('hat'), win: tilt('face') },
});

// The right thing, only tapped, counts without a puzzled face.
solve({
  LevelPell7_11: { costly: 'silently', win: [tap('question'), drag('question', 'pirate')] },
  LevelPell7_17: {
    costly: 'silently',
    win: [tap('hinder'), flick('hinder', [0, -120]), wait(0.5), drag('cake', 'girl')],
  },
  LevelPell7_19: { costly: 'silently', win: [tap('egg'), atOnce(hold('egg', 0.5), hold('tomato', 0.5))] },
  LevelPell7_24: { costly: 'silently', win: [tap('man'), spread('man')] },
});

import { drag, rub, shake, spread, tap, taps, wait } from '../../engine/testing/play.ts';
import { solve } from '../../level/testing/solve.ts';

solve({
  LevelPell12_1: {
    win: [tap('girl_1'), tap('dogBox'), drag('dogBox', 'girlBox_2')],
    or: [tap('girl_1'), tap('dogBox'), drag('girlBox_3', 'dogBox')],
  },
  LevelPell12_2: { wrong: tap('girl'), win: drag('collider', [100, 0]), or: drag('sark', 'wardrobe') },
  LevelPell12_3: { win: drag('hand_1/grip', [120, 0]), or: drag('hand_1/grip', [0, -100]) },
  LevelPell12_4: {
    wrong: drag('man_1', 'clothes_3'),
    win: [drag('clothes_1', 'clothes_4'), drag('man_1', 'clothes_4')],
    or: [drag('clothes_1', 'clothes_3'), drag('man_1', 'clothes_3')],
  },
  LevelPell12_5: { wrong: tap('girl_1'), win: drag('heart', 'collider_1'), or: drag('heart', 'collider_2') },
  LevelPell12_6: {
    wrong: drag('grass', 'love'),
    win: [drag('coco_1', 'coco_2_collider'), drag('grass', 'hula_skirt'), drag('coco_2', 'coco_1_collider')],
    or: [drag('grass', 'girl'), drag('coco_1', 'coco_1_collider'), drag('coco_2', 'coco_2_collider')],
  },
  LevelPell12_7: {
    wrong: drag('girl_3', [-80, 0]),
    win: drag('girl_3', 'mask_1'),
    // Laid over her last footprints.
    or: drag('girl_3', [-236, 10]),
  },
  LevelPell12_8: { wrong: tap('girl'), win: drag('boyCollider', [-150, 0]) },
  LevelPell12_9: { beside: 20, wrong: drag('line_2', 'mask_1'), win: drag('line_1', 'mask_1') },
  LevelPell12_36: { wrong: tap('river'), win: spread('ship') },
  LevelPell12_37: {
    wrong: [drag([-200, -390], [160, 0]), tap('pipe')],
    win: [drag([-200, -390], [160, 0]), drag('pipe', 'brick_2'), tap('role_1')],
    or: [drag([-200, -390], [160, 0]), drag('pipe', 'role_1'), wait(0.4), tap('pipe')],
  },
  LevelPell12_38: { wrong: tap('door_1'), playsOut: 1.3, win: taps(5, 'door_1') },
  LevelPell12_39: { wrong: tap('girl'), win: drag('colliderNode', [0, 140]), or: drag('colliderNode', [-140, 0]) },
  LevelPell12_40: {
    wrong: tap([0, -260]),
    win: drag('head', [
      [-90, -50],
      [0, -120],
    ]),
    or: drag('head', [130, 0]),
  },
  LevelPell12_41: { wrong: drag('hat', 'boy_1'), win: drag('girl_1', [-180, 0]), or: drag('girl_1', [0, -180]) },
  LevelPell12_106: { wrong: tap('girl1'), win: shake(), or: rub('girl2') },
  LevelPell12_117: { wrong: tap('bed'), win: drag('switch_1', 'switch_2') },
  LevelPell12_118: {
    wrong: tap('quilt'),
    win: [tap('door_2'), drag('quilt', [220, 0])],
    // Some pull the door open.
    or: [drag('door_2', [-80, 0]), drag('quilt', [0, -220])],
  },
  LevelPell12_136: {
    beside: 10,
    wrong: [drag('girl_1', 'boy_1'), drag('girl_2', 'boy_2'), drag('girl_3', 'boy_3')],
    win: [drag('monster', [-150, 290]), drag('girl_1', 'boy_3'), drag('girl_2', 'boy_1'), drag('girl_3', 'boy_2')],
    or: [drag('monster', [-150, 290]), drag('boy_3', 'girl_1'), drag('boy_1', 'girl_2'), drag('girl_3', 'boy_2')],
  },
  LevelPell12_140: {
    wrong: tap('feces'),
    win: [drag('collider', [-90, 0]), wait(0.2), tap('girl')],
    or: [tap('collider'), tap('girl')],
  },
  LevelPell12_151: {
    wrong: tap('earth'),
    win: [drag('black', 'bed'), tap('button_2'), wait(1), drag('button_2', [-180, 0]), tap('button_1')],
    or: [drag('black', 'bed'), drag('button_2', 'bed'), wait(1), tap('button_1')],
  },
  LevelPell12_158: {
    win: [drag([0, -380], [-160, 0]), tap('piston')],
    or: [drag([0, -380], [-160, 0]), tap([150, -170])],
  },
});

// Both in their poses, they only need the rope out of the dream.
solve({ LevelPell12_1: { win: [tap('girl_1'), tap('dogBox'), drag('dream', [0, -200])] } });
// To walk into the mud costs nothing. Led by the hand, she turns the arrow herself.
solve({ LevelPell12_140: { win: [tap('girl'), wait(3), drag('girl', [-100, -60])] } });
// The right thing, tapped or pulled too short, counts without a puzzled face.
solve({
  LevelPell12_2: { costly: 'silently', win: [tap('collider'), drag('collider', [100, 0])] },
  LevelPell12_8: { costly: 'silently', win: [tap('boyCollider'), drag('boyCollider', [-150, 0])] },
  LevelPell12_9: {
    costly: 'silently',
    beside: 20,
    win: [drag('line_1', [-120, 0]), wait(0.2), drag('line_1', 'mask_1')],
  },
  LevelPell12_117: { costly: 'silently', win: [tap('switch_1'), drag('switch_1', 'switch_2')] },
});

import { moveBy, place, sequence } from '../../engine/actions.ts';
import { display, drag, level, Node, onto, press, right, wrong } from '../../level/words.ts';

/** Only the police may use the free lane, and what makes a police car is its lights. */
export class LevelPell5_152 extends level({
  car_role: Node,
  car_lights: Node,
  car_1: Node,
  car_2: Node,
  car_3: Node,
  car_4: Node,
}) {
  openTouch() {
    const { car_role, car_lights, car_1, car_2, car_3, car_4 } = this;
    press([...car_1.children, ...car_2.children, ...car_3.children, car_4, car_role], wrong);
    drag(car_lights, onto(car_role), event => {
      car_role.add(car_lights);
      car_lights.moveTo(-33, 36);
      display(car_role, 'car_onDuty');
      const toSchool = place(-60, 200);
      car_role.run(sequence(moveBy(1, 100, -80), moveBy(1, 500, 0), toSchool));
      right(event, 3);
    });
  }
}

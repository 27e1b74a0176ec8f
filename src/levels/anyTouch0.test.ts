import { bearAnyTouch } from '../level/testing/anyTouch.ts';

bearAnyTouch(0);

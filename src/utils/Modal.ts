import { host } from '../host/host.ts';

interface ModalButton {
  show: boolean;
  title: string;
  click?: () => void;
}

/** A question with two answers, in the host's own dialog. */
export const Modal = {
  showPrimordial(_flag: boolean, content: string, confirm: ModalButton, cancel: ModalButton) {
    host.dialog(
      { content, confirm: confirm.title, cancel: cancel.show ? cancel.title : undefined },
      { success: answer => (answer.confirm ? confirm : cancel).click?.() },
    );
  },
};

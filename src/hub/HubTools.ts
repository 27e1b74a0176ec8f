import { deleteProgress } from '../core/backup.ts';
import { Component } from '../engine/component.ts';
import { host, isByteDance } from '../host/host.ts';
import { AdUtils } from '../utils/AdUtils.ts';

/** For those who test the game: the hub of a debug build shows them. */
export class HubTools extends Component {
  private hidesBanner = false;

  test_onClickBanner_() {
    this.hidesBanner = !this.hidesBanner;
    if (this.hidesBanner) AdUtils.hideBanner();
    else AdUtils.showBanner();
  }

  test_onClickClearData_() {
    const clear = () => {
      deleteProgress();
      host.exit();
    };
    host.dialog(
      { content: '删除所有进度，重新开始？', confirm: '删除', cancel: '取消' },
      { success: ({ confirm }) => confirm && clear() },
    );
  }

  test_onClickAddData_() {
    if (!isByteDance()) return;
    host.storageInfo({
      success: info => console.log('getStorageInfo:', info),
      fail: () => console.log('getStorageInfo调用失败'),
    });
  }
}

import { UnionProxy } from '../alliance/UnionProxy.ts';
import { Platform } from '../app/settings.ts';
import { WelfareProxy } from '../items/WelfareProxy.ts';
import { registerCommand, retrieveProxy } from '../mvc/index.ts';
import { GameCommand, type UploadInfoType } from '../net/GameCommand.ts';
import { NetProxy } from '../net/NetProxy.ts';
import { sendMsgToNative } from '../net/shell.ts';
import { HomeProxy } from './HomeProxy.ts';

/** Tells the native shell about the player, as only two channels want it. */
function setUserInfo(type: UploadInfoType): void {
  const { user, career, resource } = retrieveProxy(HomeProxy).data ?? {};
  if ((Platform.current !== Platform.ombrsdk && Platform.current !== Platform.gostrel) || !user) return;
  const union = retrieveProxy(UnionProxy).data?.union;
  const alliance = union?.info?.name;
  const { server } = retrieveProxy(NetProxy);
  const data = {
    type,
    roleId: user.num,
    roleName: user.name,
    roleLevel: career?.currentLevel?.level,
    serverId: server?.id,
    serverName: server?.name,
    wing: resource?.gold,
    vip: retrieveProxy(WelfareProxy).vipData?.level,
    allianceName: alliance || '无帮派',
    allianceID: alliance ? union.id : 0,
    createTime: user.createTime,
    upgradeTime: user.levelUpTime,
    age: 0,
    // These channels expect 0 for a woman, 1 for a man, and 2 for anything else.
    sex: [2, 1, 0][user.sex ?? 0],
    power: career?.power,
  };
  sendMsgToNative({ type: 'user_info', data });
}

export const registerRoleReport = (): void => registerCommand(GameCommand.UPLOAD_USER_INFO, setUserInfo);

import { LAND_TYPES } from '@/api/contract/landRecords';
import { landRoutes, lbKovaHistoryRoute } from '@/api/contract/landRoutes';
import { SERVICE_PATHS } from '@/config/servicePaths';
import { signedIn } from '../accounts/authentication';
import { Refusal } from '../server/refusal';
import { on, type Service } from '../server/service';
import { historyRow } from '../wallet/histories';
import { entriesSince, readPurse } from '../wallet/ledger';
import { landsOf, tileInfo, tilesAround } from './lands';
import { chooseType, couponsOf, landUser, signedInMember } from './members';
import { sell } from './purchase';

const signIn = on(landRoutes.signIn, (call) => {
  const { lands } = call.state;
  const member = signedInMember(call);
  return {
    success: true,
    data: landUser(call.state, member),
    purchaseRecord: couponsOf(lands, member.userId),
  };
});

const tiles = on(landRoutes.tileInfo, (call) => {
  signedInMember(call);
  return { success: true, data: tilesAround(call.state.lands, call.body.quadKey) };
});

const myLands = on(landRoutes.myLands, (call) => {
  const { userId } = signedInMember(call);
  const { lands } = call.state;
  return { success: true, data: landsOf(lands, userId).map(([key]) => tileInfo(lands, key)) };
});

const purchase = on(landRoutes.purchase, (call) => {
  const { body, now } = call;
  const { lands } = call.state;
  const member = signedInMember(call);
  const { token: _, ...order } = body;
  sell(call.state, member, order, now);
  return {
    success: true,
    data: [tileInfo(lands, body.quadKey)],
    updatedUser: landUser(call.state, member),
    purchaseRecord: couponsOf(lands, member.userId),
  };
});

const selectType = on(landRoutes.selectType, (call) => {
  const member = signedInMember(call);
  const type = LAND_TYPES.find((one) => one === call.body.selectType);
  if (!type) throw new Refusal(400, 'There is no such type of land.');
  chooseType(call.state.lands, member, type, call.now);
  return { success: true };
});

export const landService: Service = {
  at: SERVICE_PATHS.land,
  operations: [signIn, tiles, myLands, selectType, purchase],
};

/** The main service answers this one. */
export const lbKovaHistory = on(lbKovaHistoryRoute, (call) => {
  const { userId } = signedIn(call).user;
  const purse = readPurse(call.state.lands.purses, userId, 'lbKova');
  const rows = entriesSince(purse, call.body.timestamp).map(historyRow);
  return { success: true, data: { rows } };
});

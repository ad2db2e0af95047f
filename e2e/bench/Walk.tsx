/*
 * Puts the walk panel, the gift box and the game's overlays on one page, with buttons that trigger
 * outcomes on demand. A simulated step counter is connected while the module loads; when the page
 * mounts, it signs in and asks for the game's user. The overlays follow once the store holds that
 * user's id. The upgrade buttons dispatch straight to the store, using the items that were loaded,
 * so they do nothing before then.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { OverlayLayer } from '@/app/overlay/OverlayLayer';
import { AppButton, BUTTON_TYPE } from '@/components/AppButton';
import { ScreenBackground } from '@/components/ScreenBackground';
import { useTimeout } from '@/components/useTimeout';
import type { UpgradeResult } from '@/config/game/gameIds';
import { connectStepModule, type StepModule } from '@/platform/stepCounter';
import { useAppSelector } from '@/store';
import { adRewardActions } from '@/store/actionCreators';
import { gameActions } from '@/store/game/gameActions';
import { store } from '@/store/store';
import { GiftBox } from '@/views/velmo/gifts/GiftBox';
import { GiftTableInfo } from '@/views/velmo/gifts/GiftTableInfo';
import { GameOverlays } from '@/views/velmo/navigator/GameOverlays';
import { useGameContent } from '@/views/velmo/navigator/useGameContent';
import { ScoreHistoryModal } from '@/views/velmo/scoreHistory/ScoreHistoryModal';
import { WalkPanel } from '@/views/velmo/walk/WalkPanel';
import { Providers } from './Providers';
import { signInUser } from './signInUser';

/** Somebody who never stops: 60 steps every half second. */
function tirelessWalker(): StepModule {
  // Shared by queries and listeners, and kept when a listener is removed: a later listener goes on
  // from the old total. A query before the first tick answers 0, whatever its dates.
  let steps = 0;
  return {
    queryPedometerDataBetweenDates: (_start, _end, answer) =>
      answer(null, { numberOfSteps: steps }),
    // Start and stop do nothing, because counting is tied to a listener being attached.
    startPedometerUpdatesFromDate: () => {},
    stopPedometerUpdates: () => {},
    authorizationStatus: (answer) => answer(null, 'authorized'),
    addListener: (_, listener) => {
      // Each listener has its own interval but adds to the one total, so two at once would count
      // 120 steps per half second. `remove` must clear the interval, or the count would run on.
      const walking = setInterval(() => {
        steps += 60;
        // Reports the total so far, not the increase: 60 after the first tick, 120 after the
        // second.
        listener({ numberOfSteps: steps });
      }, 500);
      return { remove: () => clearInterval(walking) };
    },
  };
}
// Done at load time, so the counter is in place before the walk panel renders.
connectStepModule(tirelessWalker());

const { dispatch } = store;

async function enterGame() {
  // The sign-in is awaited first because its user id and token are part of this action. The lucky
  // box below is dispatched right after, without waiting for the user's data.
  dispatch(gameActions.getUser({ ...(await signInUser('alice')), getItemData: 1 }));
  const luckyBox = { isAvailable: true, reward: '3 Zibu' };
  dispatch(adRewardActions.loadedRewardsIronVelmo({ luckyBox }));
}

/** Shows what the inventory shows of an upgrade, for a result that the service has not drawn. */
function upgrade(result: UpgradeResult) {
  const { items = [], dol = 0, ability } = store.getState().userVelmoReducer.userPellgrove;
  const [item] = items;
  // Leaves without a dispatch when the inventory is empty or the ability has not been loaded.
  if (!item || !ability) return;
  const data = { dol, ability, items, upgrade: { item, result } };
  // `success: true` describes the request, not the upgrade: a 'fail' also arrives this way, with
  // its outcome in `upgrade.result`. The item itself is passed on unchanged.
  dispatch({ type: 'SUCCESS_UPGRADE_ITEM', data: { success: true, data } });
  dispatch(gameActions.showUpgrading(true));
  // The upgrading display stays for 2.5 seconds, and is switched off before the notice of the
  // result is switched on.
  setTimeout(() => {
    dispatch(gameActions.showUpgrading(false));
    dispatch(gameActions.showNotiUpgrade(true));
  }, 2500);
}

/** What the game has above its screens. */
function Above() {
  // This hook sits in a component of its own because a hook may not be called conditionally: Page
  // mounts the component only once the game's user is there.
  useGameContent();
  return <GameOverlays />;
}

function Page() {
  const [open, setOpen] = useState<'info' | 'history'>();
  const isInGame = useAppSelector((state) => !!state.userVelmoReducer.userPellgrove.id);
  // `void` drops the promise, since React would take a returned value for a cleanup function.
  useEffect(() => void enterGame(), []);
  // The history window gets no close handler here, so it is closed after 3 seconds. The info
  // window has its own through `setVisible`, and the delay is null for it.
  useTimeout(() => setOpen(undefined), open === 'history' ? 3000 : null);
  const buttons = {
    Rise: () => upgrade('success'),
    Fail: () => upgrade('fail'),
    Fall: () => upgrade('failDown'),
    'Won gift': () => dispatch(gameActions.showRewardRandomBoxPopup(true)),
    'Gift info': () => setOpen('info'),
    Score: () => setOpen('history'),
  };
  return (
    <OverlayLayer>
      <View style={styles.page}>
        <ScreenBackground />
        <GiftBox />
        <WalkPanel />
        <View style={styles.buttons}>
          {Object.entries(buttons).map(([title, onPress]) => (
            <AppButton
              key={title}
              title={title}
              type={BUTTON_TYPE.cancel}
              lowerCase
              onPress={onPress}
            />
          ))}
        </View>
      </View>
      {open === 'info' && <GiftTableInfo visible setVisible={() => setOpen(undefined)} />}
      {open === 'history' && <ScoreHistoryModal />}
      {isInGame && <Above />}
    </OverlayLayer>
  );
}

/** The walk panel with a counter that counts, the gifts, and the outcome of an upgrade. */
export default function Walk() {
  return <Providers page={Page} />;
}

const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: 80 },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', marginTop: 40 },
});

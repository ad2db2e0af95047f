import { actionBuilders, createReducer } from '../actionBuilders';

interface VideoAds<Box> {
  isAvailable: boolean;
  isRVAvailable: boolean;
  luckyBox: Box;
}

/** An advertising network reports only the fields that have changed. */
type VideoAdsUpdate<Box> = Partial<Omit<VideoAds<Box>, 'luckyBox'>> & { luckyBox?: Partial<Box> };

interface LuckyBox {
  isAvailable: boolean;
  /** The position of the reward in the list of lucky-box rewards. */
  rewardIndex: number;
}

interface GiftBox {
  isAvailable: boolean;
  reward: unknown;
}

/** Which advertisements can be watched, and how many the user has watched for two rewards. */
interface AdsState {
  ADMOB: boolean;
  ironSource: VideoAds<LuckyBox>;
  APPODEAL: boolean;
  pangle: { isRVAvailable: boolean };
  scoreAds: { totalSpin: number; isAvailable: boolean; scoreSpin: number; loadError: number };
  aKovaAds: {
    /** How many advertisements the service has counted. */
    totalGKova: number;
    isAvailable: boolean;
    aKovaSpin: number;
    /** How often loading has failed since it last worked. */
    loadError: number;
  };
  ironSourceNonKycIos: VideoAds<GiftBox>;
  offerwall?: Record<string, unknown>;
}

const initialState: AdsState = {
  ADMOB: false,
  ironSource: {
    isAvailable: false,
    isRVAvailable: false,
    luckyBox: { isAvailable: false, rewardIndex: 0 },
  },
  APPODEAL: false,
  pangle: { isRVAvailable: false },
  scoreAds: { totalSpin: 0, isAvailable: false, scoreSpin: 0, loadError: 0 },
  aKovaAds: { totalGKova: 0, isAvailable: false, aKovaSpin: 0, loadError: 0 },
  ironSourceNonKycIos: {
    isAvailable: false,
    isRVAvailable: false,
    luckyBox: { isAvailable: false, reward: null },
  },
};

const withUpdate = <Box>(ads: VideoAds<Box>, update: VideoAdsUpdate<Box>): VideoAds<Box> => ({
  ...ads,
  ...update,
  luckyBox: { ...ads.luckyBox, ...update.luckyBox },
});

const within = <Group extends 'scoreAds' | 'aKovaAds'>(
  state: AdsState,
  group: Group,
  fields: Partial<AdsState[Group]>,
): AdsState => ({ ...state, [group]: { ...state[group], ...fields } });

const { data, bare } = actionBuilders<AdsState>();

const adsActions = {
  loadedRewardsAdmob: data(
    'LOADED_REWARDS_ADMOB',
    (state, { isAvailable }: { isAvailable: boolean }) => ({ ...state, ADMOB: isAvailable }),
  ),
  loadedRewardsIron: data('LOADED_REWARDS_IRON', (state, update: VideoAdsUpdate<LuckyBox>) => ({
    ...state,
    ironSource: withUpdate(state.ironSource, update),
  })),
  loadedRewardsAppodeal: data(
    'LOADED_REWARDS_APPODEAL',
    (state, { isAvailable }: { isAvailable: boolean }) => ({ ...state, APPODEAL: isAvailable }),
  ),
  loadedRewardsPangle: data('LOADED_REWARDS_PANGLE', (state, isRVAvailable: boolean) => ({
    ...state,
    pangle: { isRVAvailable },
  })),
  increateSpin: bare('INCREATE_SPIN', (state) =>
    within(state, 'scoreAds', { totalSpin: state.scoreAds.totalSpin + 1 }),
  ),
  totalChallengeSpin: data('TOTAL_CHALLENGE_SPIN', (state, { totalSpin }: { totalSpin: number }) =>
    within(state, 'scoreAds', { totalSpin }),
  ),
  increateGKova: bare('INCREATE_GKOVA', (state) =>
    within(state, 'aKovaAds', { totalGKova: state.aKovaAds.totalGKova + 1 }),
  ),
  totalChallengeGKova: data(
    'TOTAL_CHALLENGE_GKOVA',
    (state, { totalGKova }: { totalGKova: number }) => within(state, 'aKovaAds', { totalGKova }),
  ),
  updateScoreAdsStatus: data('UPDATE_SCORE_ADS_STATUS', (state, isAvailable: boolean) =>
    within(state, 'scoreAds', { isAvailable }),
  ),
  updateAKovaAdsStatus: data('UPDATE_AKOVA_ADS_STATUS', (state, isAvailable: boolean) =>
    within(state, 'aKovaAds', { isAvailable }),
  ),
  updateOfferwall: data('UPDATE_OFFERWALL', (state, update: Record<string, unknown>) => ({
    ...state,
    offerwall: { ...state.offerwall, ...update },
  })),
  loadedRewardsIronVelmo: data(
    'LOADED_REWARDS_IRON_VELMO',
    (state, update: VideoAdsUpdate<GiftBox>) => ({
      ...state,
      ironSourceNonKycIos: withUpdate(state.ironSourceNonKycIos, update),
    }),
  ),
};

/** The results of loading an advertisement. Each adds an attempt, a failure too. */
const attempts = {
  scoreLoaded: bare('SUCCESS_INCREASE_SCORE_SPIN', (state) =>
    within(state, 'scoreAds', { scoreSpin: state.scoreAds.scoreSpin + 1, loadError: 0 }),
  ),
  scoreFailed: bare('ERROR_INCREASE_SCORE_SPIN', (state) =>
    within(state, 'scoreAds', {
      scoreSpin: state.scoreAds.scoreSpin + 1,
      loadError: state.scoreAds.loadError + 1,
    }),
  ),
  aKovaLoaded: bare('SUCCESS_INCREASE_AKOVA_SPIN', (state) =>
    within(state, 'aKovaAds', { aKovaSpin: state.aKovaAds.aKovaSpin + 1, loadError: 0 }),
  ),
  aKovaFailed: bare('ERROR_INCREASE_AKOVA_SPIN', (state) =>
    within(state, 'aKovaAds', {
      aKovaSpin: state.aKovaAds.aKovaSpin + 1,
      loadError: state.aKovaAds.loadError + 1,
    }),
  ),
};

export const adRewardActions = {
  ...adsActions,
  increaseScoreSpin: (type: 'SUCCESS_INCREASE_SCORE_SPIN' | 'ERROR_INCREASE_SCORE_SPIN') => ({
    type,
  }),
  increaseAKovaSpin: (type: 'SUCCESS_INCREASE_AKOVA_SPIN' | 'ERROR_INCREASE_AKOVA_SPIN') => ({
    type,
  }),
};

export const adsTable = { ...adsActions, ...attempts };

export const adsReducer = createReducer(initialState, adsTable);

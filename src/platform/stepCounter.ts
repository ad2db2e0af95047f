import { isIos } from './platformName';

interface StepEvent {
  /** The steps since the start of the updates. */
  numberOfSteps?: number;
}

type Answer<Result> = (error: unknown, result?: Result) => void;
type StepListener = (event?: StepEvent) => void;

interface Subscription {
  remove: () => void;
}

/** A native module that counts steps. Times are in ms. */
export interface StepModule {
  queryPedometerDataBetweenDates: (start: number, end: number, answer: Answer<StepEvent>) => void;
  startPedometerUpdatesFromDate: (start: number) => void;
  stopPedometerUpdates: () => void;
  authorizationStatus: (answer: Answer<string>) => void;
  addListener: (event: 'stepCountChanged', listener: StepListener) => Subscription;
}

/** For phones without a step counter: it never reports a step. */
const noModule: StepModule = {
  queryPedometerDataBetweenDates: (_start, _end, answer) => answer(null),
  startPedometerUpdatesFromDate: () => {},
  stopPedometerUpdates: () => {},
  authorizationStatus: (answer) => answer(null),
  addListener: () => ({ remove: () => {} }),
};

let native = noModule;

/** Sets the module that counts the steps. Without an argument, no module does. */
export function connectStepModule(module: StepModule = noModule): void {
  stepCounter.stopPedometerUpdates();
  native = module;
}

const promised = <Result>(ask: (answer: Answer<Result>) => void) =>
  new Promise<Result | undefined>((resolve, reject) => {
    ask((error, result) => (error ? reject(error) : resolve(result)));
  });

/** The phone's step counter (pedometer). It has one listener at a time. */
export const stepCounter = {
  subscription: undefined as Subscription | undefined,

  isConnected: () => native !== noModule,

  queryPedometerDataBetweenDates(start: number, end: number, answer: Answer<StepEvent>): void {
    native.queryPedometerDataBetweenDates(start, end, answer);
  },

  queryPedometerDataBetweenDatesAsync: (start: number, end: number) =>
    promised<StepEvent>((answer) => native.queryPedometerDataBetweenDates(start, end, answer)),

  startPedometerUpdatesFromDate(start: number, listener?: StepListener): void {
    if (stepCounter.subscription) stepCounter.stopPedometerUpdates();
    native.startPedometerUpdatesFromDate(start);
    if (listener) stepCounter.subscription = native.addListener('stepCountChanged', listener);
  },

  stopPedometerUpdates(): void {
    native.stopPedometerUpdates();
    stepCounter.subscription?.remove();
    stepCounter.subscription = undefined;
  },

  /** Only iOS asks the user whether the app may count steps. */
  ios_authorizationStatus: () =>
    isIos() ? promised<string>((answer) => native.authorizationStatus(answer)) : false,
};

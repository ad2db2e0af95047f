import { act, fireEvent, screen } from '@testing-library/react-native';
import type { HistoryRow } from '@/api/contract/records';
import { hidePopup } from '@/store/feedback';
import { answering } from '@/store/sagas/testWorkers';
import { store } from '@/store/store';
import {
  open,
  openAbove,
  pass,
  press,
  restart,
  showWallet,
  told,
  type,
  type WalletPage,
} from './testWallet';

let services: Awaited<ReturnType<typeof showWallet>>;
beforeEach(async () => {
  services = await showWallet();
});

/** A way to pay. */
interface Payment {
  page: WalletPage;
  fill: () => Promise<void>;
  /** Leads to the question with all figures. */
  ask: () => Promise<void>;
  confirm: () => Promise<void>;
  /** The kind that the user pays with, and the one that comes out. */
  kinds: string[];
  /** What the payment leaves in the history of the first kind. */
  row: Partial<HistoryRow>;
}

async function enterPassword() {
  type('passwordPrompt', 'secret');
  await press('Confirm');
}

const transfer = (page: WalletPage, kind: string): Payment => ({
  page,
  fill: async () => {
    type('receiverId', 'ben22');
    await press('Check');
    type('amount', '100,25');
    type('memo', 'Tea');
  },
  ask: () => press('Send'),
  confirm: () => press('Send').then(enterPassword),
  kinds: [kind],
  row: { type: 'transfer', to: 'ben22', amount: 100.25, memo: 'Tea' },
});

async function choose(side: 'FROM' | 'TO', kind: string) {
  if (screen.queryByRole('button', { name: `${side}: ${kind}` })) return;
  fireEvent.press(screen.getByRole('button', { name: new RegExp(`^${side}: `) }));
  fireEvent.press(screen.getByRole('menuitem', { name: kind }));
  await pass(0.5);
}

const exchange = (from: string, to: string): Payment => ({
  page: 'ExchangeScreen',
  fill: async () => {
    await choose('FROM', from);
    await choose('TO', to);
    type('amount', '100,25');
  },
  ask: () => press('Exchange'),
  confirm: () => press('Exchange'),
  kinds: [from, to],
  row: { type: 'exchange', amount: 100.25, memo: `To ${to}` },
});

const sKovaTransfer = transfer('TransferScreen', 'sKova');
const dorvikTransfer = transfer('DorvikTransferScreen', 'Dorvik');
const cKovaTransfer = transfer('CKovaTransferScreen', 'cKova');
const ratedExchange = exchange('sKova', 'cKova');
const freeExchange = exchange('gKova', 'zibu');

const tokenizing: Payment = {
  page: 'TokenizingScreen',
  fill: async () => {
    fireEvent.press(screen.getByRole('radio', { name: 'DORVIK' }));
  },
  ask: () => press('Tokenize'),
  confirm: () => press('Confirm').then(enterPassword),
  kinds: ['Dorvik'],
  row: { type: 'exchange', amount: 27, memo: 'Tokenizing' },
};

/** Looks into the list of assets, which can't ask the services now. */
async function expectAssets(kinds: string[], ...balances: string[]) {
  services.seconds = 0;
  services.lost = ['balance'];
  await open('AssetsListScreen');
  for (const [at, kind] of kinds.entries()) {
    const row = new RegExp(
      `^${kind}${balances[at] ?? balances[0]}${kind === 'Dorvik' ? '₰' : 'ϟ'}`,
    );
    expect(screen.getByTestId(`asset${kind}`)).toHaveTextContent(row);
  }
}

test.each<[string, Payment, address: string, figures: RegExp, ...assets: string[]]>([
  ['a transfer of sKova', sKovaTransfer, 'sKova/transfer', /899\.25ϟ$/, '899'],
  ['a transfer of Dorvik', dorvikTransfer, 'Dorvik/transfer', /899\.25₰$/, '899'],
  ['a transfer of cKova', cKovaTransfer, 'cKova/transfer', /899\.25ϟ$/, '899'],
  [
    'an exchange',
    ratedExchange,
    'cKova/from-skova',
    /100\.25 sKova.*416\.85 cKova.* 1ϟ$/,
    '900',
    '1,417',
  ],
  [
    'an exchange without a fee',
    freeExchange,
    'zibu/from-gkova',
    /100\.25 gKova.*100\.25 zibu.* 0ϟ$/,
    '900',
    '1,100',
  ],
])(
  'after %s the balances are as the user has confirmed',
  async (_, payment, address, figures, ...assets) => {
    await open(payment.page);
    await payment.fill();
    await payment.ask();
    await press('Cancel');
    expect(screen.queryByTestId('order')).toBeNull();
    expect(services.payments).toBe(0);

    await payment.ask();
    expect(screen.getByTestId('order')).toHaveTextContent(figures);
    await payment.confirm();
    expect(services.payments).toBe(1);
    expect(services.asked).toContain(address);
    expect(screen.queryByTestId('order')).toBeNull();
    // The history may already lie over the form.
    for (const field of screen.queryAllByTestId(/^(receiverId|amount|memo)$/, {
      includeHiddenElements: true,
    })) {
      expect(field).toHaveProp('value', '');
    }
    await expectAssets(payment.kinds, ...assets);
  },
);

test.each([
  ['lKova', 'sKova', 'lKova'],
  ['gKova', 'cKova', 'gKova'],
  ['cKova', 'gKova', 'gKova'],
])('after an exchange of %s for %s the history of %s opens', async (from, to, opened) => {
  const { page, fill, ask, confirm } = exchange(from, to);
  await open(page);
  await fill();
  await ask();
  await confirm();
  expect(screen.getByRole('button', { name: `History: ${opened}` })).toBeOnTheScreen();
});

test.each([
  ['is asked about if that is enough', 100.25, 1],
  ['is not even asked about if that is too little', 100, 0],
])('an exchange waits for the balance, and %s', async (_, balance, questions) => {
  services.lost = ['balance'];
  await open('ExchangeScreen');
  await freeExchange.fill();
  services.lost = [];
  services.balance = balance;
  await freeExchange.ask();
  expect(screen.queryAllByTestId('order')).toHaveLength(questions);
});

test('after a refusal the exchange keeps the amount, and shows what the user really has', async () => {
  await open('ExchangeScreen');
  await press('MAX');
  expect(screen.getByTestId('amount')).toHaveProp('value', '1,000');
  // The user has paid from another phone.
  services.balance = 900;
  services.refusal = 'Your balance is too low.';
  await ratedExchange.ask();
  await ratedExchange.confirm();
  expect(told()).toBe('Your balance is too low.');
  expect(screen.getByTestId('amount')).toHaveProp('value', '1,000');
  expect(screen.getByTestId('fromAfter')).toHaveTextContent('-100ϟ');
});

test('the form warns where nothing leads back, and shows bKova, which can’t be exchanged', async () => {
  await open('ExchangeScreen');
  await choose('TO', 'cKova');
  expect(screen.getByText(/back into sKova/)).toBeOnTheScreen();
  await choose('FROM', 'gKova');
  type('amount', '20');
  await choose('FROM', 'bKova');
  expect(screen.getByTestId('amount')).toHaveProp('value', '');
  type('amount', '10');
  expect(screen.getByTestId('fromAfter')).toHaveTextContent('990.5ϟ');
  expect(screen.getByRole('button', { name: 'Exchange' })).toBeDisabled();
  expect(screen.getByText(/^Can’t be sent or exchanged/)).toBeOnTheScreen();
});

test('the list of assets has the balance after a request for tokens and after the fee of a history', async () => {
  await open('TokenizingScreen');
  await tokenizing.fill();
  await tokenizing.ask();
  services.balance = 900.5;
  await tokenizing.confirm();
  expect(services.asked).toContain('tokenizing/tokenize-dorvik');
  await expectAssets(['Dorvik'], '900');

  services.lost = [];
  await open('DorvikTransferScreen');
  fireEvent.press(screen.getByRole('tab', { name: 'History' }));
  await pass(0.5);
  services.balance = 899.5;
  await press('All: Download the full history');
  await press('Yes');
  expect(services.asked).toContain('Dorvik/full-history');
  await expectAssets(['Dorvik'], '899');
});

test.each([
  ['TransferScreen', 'balance'],
  ['ExchangeScreen', 'fromAfter'],
] as const)('whoever comes back to the form of %s sees the balance of now', async (page, shown) => {
  await open(page);
  fireEvent.press(screen.getByRole('tab', { name: 'History' }));
  await pass(0.5);
  services.balance = 42;
  fireEvent.press(screen.getByRole('tab', { name: /^(Send|Exchange)/ }));
  await pass(0.5);
  expect(screen.getByTestId(shown)).toHaveTextContent('42ϟ');
});

test('all but the fee can be sent', async () => {
  await open('DorvikTransferScreen');
  await dorvikTransfer.fill();
  await press('MAX');
  await dorvikTransfer.ask();
  expect(screen.getByTestId('order')).toHaveTextContent(/999\.5₰.*Fee1₰.*\D0₰$/);

  // Whoever thinks better of it at the password is not asked again.
  await press('Send');
  await press('Cancel');
  expect(screen.queryByTestId('order')).toBeNull();
});

test.each([
  ['cKova', cKovaTransfer, /Tea/],
  ['gKova', exchange('cKova', 'gKova'), /To gKova/],
])('a history of %s that was open before shows the payment', async (kind, payment, memo) => {
  services.made = { kind, row: payment.row };
  await open(payment.page);
  for (const name of [/^History/, /^(Send|Exchange)/]) {
    fireEvent.press(screen.getByRole('tab', { name }));
    await pass(0.5);
  }
  await payment.fill();
  await payment.ask();
  await payment.confirm();
  await pass(3);
  expect(screen.getByTestId('transactionRow')).toHaveTextContent(memo);
});

test('after a wrong password for tokens the prompt comes back empty, until nothing can help', async () => {
  await open('TokenizingScreen');
  await tokenizing.ask();
  services.refusal = 'Wrong password.';
  await tokenizing.confirm();
  expect(told()).toBe('Wrong password.');
  expect(screen.getByTestId('passwordPrompt')).toHaveProp('value', '');
  await enterPassword();
  expect(screen.getByTestId('passwordPrompt')).toHaveProp('value', '');

  services.refusal = undefined;
  await enterPassword();
  expect(services.payments).toBe(3);
  expect(screen.queryByTestId('passwordPrompt')).toBeNull();
  expect(store.getState().messageToast.visible).toBe(false);
});

test('tokens are asked about with all figures, as long as the balance is enough', async () => {
  await open('TokenizingScreen');
  await tokenizing.ask();
  expect(screen.getByTestId('request')).toHaveTextContent(/100ϟ.*\)3ϟ.*97ϟ.*900\.5ϟ$/);
  await press('Cancel');
  services.balance = 99;
  await tokenizing.ask();
  expect(told()).toBe('You need at least 100 KOVA to tokenize.');
  expect(screen.queryByTestId('request')).toBeNull();
});

const notice = () => screen.queryByText(/may have been made/);
const isHistoryOpen = () => screen.queryByRole('tab', { name: 'History', selected: true }) !== null;
/** What the user has chosen and typed. */
const entered = () => [
  ...screen
    .queryAllByRole('button', { name: /^(FROM|TO): / })
    .map(({ props }) => props.accessibilityLabel),
  screen.queryByRole('radio', { name: 'DORVIK', checked: true }) !== null,
  ...['receiverId', 'amount', 'memo'].map((testID) => screen.queryByTestId(testID)?.props.value),
];

/** Gives what the form held. The services tell the balance afterwards. */
async function loseAnswer({ page, fill, ask, confirm }: Payment, after = services.balance) {
  await open(page);
  await fill();
  await ask();
  const before = entered();
  services.balance = after;
  services.lost.push('payment');
  await confirm();
  return before;
}

/** The same, but for some time nobody can tell the outcome. */
async function loseForLong(payment: Payment, after?: number) {
  services.lost = ['cancel-order'];
  await loseAnswer(payment, after);
  await pass(12);
  services.lost = [];
  await pass(6);
}

const PAYMENTS: [string, Payment][] = [
  ['a transfer of sKova', sKovaTransfer],
  ['a transfer of Dorvik', dorvikTransfer],
  ['a transfer of cKova', cKovaTransfer],
  ['an exchange', freeExchange],
  ['a request for tokens', tokenizing],
];

describe.each(PAYMENTS)('when the answer to %s is lost', (_, payment) => {
  test.each([0, 12])(
    'and it turns out %d seconds later that it was not made, the same press works again',
    async (seconds) => {
      if (seconds > 0) services.lost = ['cancel-order'];
      const before = await loseAnswer(payment);
      await pass(seconds);
      expect(notice() !== null).toBe(seconds > 0);
      services.lost = [];
      await pass(5);
      expect(notice()).toBeNull();
      expect(told()).toMatch(/again/);
      expect(entered()).toEqual(before);
      expect(isHistoryOpen()).toBe(false);
      expect(screen.queryByTestId('passwordPrompt')).toBeNull();

      await payment.ask();
      await payment.confirm();
      expect(services.payments).toBe(2);
    },
  );

  test('its page alone says so until the services tell that it was made', async () => {
    services.lost = ['cancel-order'];
    const before = await loseAnswer(payment);
    await restart();
    const noticed: string[] = [];
    for (const page of new Set(PAYMENTS.map(([, other]) => other.page))) {
      await open(page);
      if (notice()) noticed.push(page);
    }
    expect(noticed).toEqual([payment.page]);

    await open(payment.page);
    expect(entered()).toEqual(before);
    await pass(60);
    expect(told()).toBe('');

    services.made = { kind: payment.kinds[0], row: payment.row };
    services.lost = [];
    // The app asks every five seconds, and the page tells of a transfer for two.
    await pass(7.5);
    expect(isHistoryOpen()).toBe(true);
    services.lost = ['cancel-order'];
    await open(payment.page);
    expect(notice()).toBeNull();
    expect(services.payments).toBe(1);
  });
});

const MADE = 'The transaction has been completed';
const NOT_MADE = 'The transaction was not made.\nYou can send it again.';

/** What the window says of orders, without the marks for the direction of reading. */
const news = () =>
  `${screen.queryByTestId('orderNews')?.props.children ?? ''}`.replace(/[\u2066\u2069]/g, '');

test('whoever has left two payments open reads of both on another page', async () => {
  services.lost = ['cancel-order'];
  await loseAnswer(cKovaTransfer);
  await loseAnswer(freeExchange);
  await open('AssetsListScreen');
  services.made = { kind: 'cKova' };
  services.lost = [];
  await pass(7);
  for (const what of ['100.25 cKova → ben22', '100.25 gKova → zibu'])
    expect(news()).toContain(what);

  // What was read doesn't come again.
  await press('Ok');
  expect(news()).toBe('');
  services.lost = ['cancel-order'];
  await loseAnswer(dorvikTransfer);
  await open('AssetsListScreen');
  services.lost = [];
  await pass(7);
  expect(news()).toBe(`${MADE}\n100.25 Dorvik → ben22`);
});

test('OK doesn’t take away an outcome that has only just come', async () => {
  services.lost = ['cancel-order'];
  await loseAnswer(cKovaTransfer);
  await loseAnswer(freeExchange);
  await open('AssetsListScreen');
  services.lost = [];
  while (!/zibu/.test(news())) await pass(0.1);
  fireEvent.press(screen.getByRole('button', { name: 'Ok' }));
  expect(news()).toMatch(/gKova → zibu/);
  await pass(1);
  await press('Ok');
  expect(news()).toBe('');
});

test('a user on another page hears nothing while nobody can tell, and then sees what the player has', async () => {
  await open(sKovaTransfer.page);
  await sKovaTransfer.fill();
  await sKovaTransfer.ask();
  hidePopup(store.dispatch);
  services.lost = ['payment', 'cancel-order'];
  services.seconds = 2;
  await sKovaTransfer.confirm();
  await open('AssetsListScreen');
  await pass(20);
  expect(news()).toBe('');
  services.made = { kind: 'sKova' };
  services.lost = [];
  services.asked = [];
  await pass(10);
  expect(news()).not.toBe('');
  for (const path of ['game/get-user', 'game-alt/l2-coin']) expect(services.asked).toContain(path);
});

test.each<[string, WalletPage, lost: Payment, balance: string]>([
  ['a transfer', cKovaTransfer.page, freeExchange, 'balance'],
  ['an exchange', freeExchange.page, cKovaTransfer, 'fromAfter'],
])(
  'the form for %s shows the balance of now once another order has ended',
  async (_, page, lost, balance) => {
    services.lost = ['cancel-order'];
    await loseAnswer(lost);
    await open(page);
    services.made = { kind: lost.kinds[0] };
    services.lost = [];
    services.balance = 42;
    await pass(10);
    expect(news()).toMatch(MADE);
    expect(screen.getByTestId(balance)).toHaveTextContent('42ϟ');
  },
);

test.each(PAYMENTS)('without a connection %s is not even sent', async (_, payment) => {
  await open(payment.page);
  await payment.fill();
  await payment.ask();
  services.lost = ['history', 'payment', 'cancel-order', 'balance'];
  await payment.confirm();
  await pass(2);
  expect(notice()).toBeNull();
  expect(told()).toMatch(/network/);
});

test.each(PAYMENTS)(
  'while %s is under way, nothing on its page can be pressed',
  async (_, payment) => {
    await open(payment.page);
    await payment.fill();
    await payment.ask();
    services.seconds = 4;
    await payment.confirm();
    // Before it is sent, the phone fetches the history.
    await pass(5);
    expect(services.asked.at(-1)).toMatch(/transfer$|from-|tokenize-/);
    expect(screen.getByRole('progressbar', { name: 'Processing' })).toBeOnTheScreen();
  },
);

test.each(PAYMENTS)(
  'the list of assets has the balance after %s whose answer was lost',
  async (_, payment) => {
    services.made = { kind: payment.kinds[0], row: payment.row };
    await loseAnswer(payment, 5.5);
    await expectAssets(payment.kinds, '5');
  },
);

test('an exchange that shows again, and was not made, is paid from the balance of its own coin', async () => {
  services.lost = ['cancel-order'];
  await loseAnswer(freeExchange);
  const answerAsUsual = jest.mocked(fetch).getMockImplementation();
  jest.mocked(fetch).mockImplementation(async (address, request) => {
    services.balance = `${address}`.includes('gKova') ? 500.5 : 3;
    return answerAsUsual?.(address, request) ?? Response.error();
  });
  await restart();
  await open('ExchangeScreen');
  services.lost = [];
  await pass(6);
  expect(told()).toMatch(/again/);
  expect(screen.getByTestId('fromAfter')).toHaveTextContent('400.25ϟ');
  expect(screen.getByTestId('toAfter')).toHaveTextContent('103.25ϟ');
  await freeExchange.ask();
  await freeExchange.confirm();
  expect(services.payments).toBe(2);
});

test('tokens that turn out refused after a new start are confirmed anew', async () => {
  services.lost = ['cancel-order'];
  services.refusal = 'Wrong password.';
  await loseAnswer(tokenizing);
  await restart();
  await open('TokenizingScreen');
  services.lost = [];
  await pass(6);
  expect(told()).toBe('Wrong password.');
  expect(screen.queryByTestId('passwordPrompt')).toBeNull();

  services.refusal = undefined;
  await tokenizing.ask();
  await tokenizing.confirm();
  expect(services.payments).toBe(2);
});

test.each([
  ['cKova', cKovaTransfer],
  ['gKova', freeExchange],
])(
  'the balance of %s is the one of now when a payment turns out to be made',
  async (kind, payment) => {
    services.made = { kind, answer: { success: true } };
    await loseForLong(payment, 5.5);
    await expectAssets(payment.kinds, '5');
  },
);

test.each([
  ['at once', loseAnswer],
  ['later', loseForLong],
])('a transfer whose outcome is known %s counts for the limit of the year', async (_, lose) => {
  const row = { from: 'anna1', hash: 'a', created: Date.now(), ...sKovaTransfer.row };
  const answer = { success: true, data: [row], yearTotal: 49_950 };
  services.made = { kind: 'sKova', answer };
  await lose(sKovaTransfer);
  await open('TransferScreen');
  await sKovaTransfer.fill();
  await sKovaTransfer.ask();
  expect(told()).toMatch(/Max: 50ϟ/);
});

const ENDED = { success: false, message: 'Your session has ended.' };

test.each<[string, WalletPage]>([
  ['its own page', 'TransferScreen'],
  ['another page', 'AssetsListScreen'],
])('who waits on %s for the outcome hears that the session has ended', async (_, page) => {
  services.lost = ['cancel-order'];
  await loseAnswer(sKovaTransfer);
  await open(page);
  act(() => hidePopup(store.dispatch));
  const answerAsUsual = jest.mocked(fetch).getMockImplementation();
  jest.mocked(fetch).mockImplementation(async (address, request) => {
    if (`${address}`.endsWith('cancel-order')) return answering(401, ENDED)();
    return answerAsUsual?.(address, request) ?? Response.error();
  });
  await pass(6);
  expect(store.getState().popup).toMatchObject({ visible: true, title: 'Notice' });
});

describe.each([
  ['above its own', openAbove],
  ['after closing its own', open],
])('a user who has opened another page %s', (_, goTo) => {
  test.each<[string, Payment, sentence: string]>([
    ['a transfer was made', sKovaTransfer, `${MADE}\n100.25 sKova → ben22`],
    ['a transfer was not made', dorvikTransfer, `${NOT_MADE}\n100.25 Dorvik → ben22`],
    ['an exchange was made', freeExchange, `${MADE}\n100.25 gKova → zibu`],
    ['an exchange was not made', freeExchange, `${NOT_MADE}\n100.25 gKova → zibu`],
    ['tokens were requested', tokenizing, `${MADE}\nTokenizing: 100ȡ`],
  ])('stays there, and hears that %s', async (_, payment, sentence) => {
    services.lost = ['cancel-order'];
    await loseAnswer(payment);
    await goTo('AssetsListScreen');
    services.lost = [];
    if (sentence.startsWith(MADE)) services.made = { kind: payment.kinds[0], row: payment.row };
    await pass(10);
    expect(news()).toBe(sentence);
    expect(store.getState().messageToast.visible).toBe(false);
    expect(screen.getByTestId('assetsKova')).toBeOnTheScreen();
  });
});

test('who has gone on from the page for tokens is not asked there for the password again', async () => {
  services.lost = ['cancel-order'];
  await loseAnswer(tokenizing);
  await openAbove('AssetsListScreen');
  services.refusal = 'Wrong password.';
  services.lost = [];
  await pass(10);
  expect(news()).toBe('The transaction was not made.\nWrong password.\nTokenizing: 100ȡ');
  // Its window would lie above all pages.
  expect(screen.queryByTestId('passwordPrompt', { includeHiddenElements: true })).toBeNull();
});

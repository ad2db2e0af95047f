import type { FaqList } from '../faqList';

export const en: FaqList = [
  {
    _id: 'velmora',
    title: 'What is Velmora?',
    content:
      '<p>A game that you play with a character of your own, and an app around it: a wallet for Kova, a map on which you can own land, and rewards for inviting friends. It belongs to the Quandrel ecosystem.</p>',
  },
  {
    _id: 'earning',
    title: 'How do I earn Kova?',
    content:
      '<p>You earn it by the hour, whether the app is open or not: 0.3ϟ for yourself, and 0.2ϟ for each friend who joined by your invitation, once you have both verified your identity. A Trelping brings it into your wallet.</p>',
  },
  {
    _id: 'trelping',
    title: 'What is a Trelping?',
    content:
      '<p>It turns what you have earned by the hour into sKova, which you can spend. Open <b>Trelping</b> in the wallet and press <b>Request Trelping</b>.</p><p>You can ask for one a week. If one fails, you can ask again on the next day, and nothing is lost. You need to have verified your identity.</p>',
  },
  {
    _id: 'kinds',
    title: 'Why are there so many kinds of Kova?',
    content:
      '<p>Each kind comes from one place or is used in one:</p><ul><li><b>sKova</b>: from Trelpings; you can send it to others.</li><li><b>aKova</b>: for watching advertisements.</li><li><b>cKova</b>: for the whole platform; you can send and tokenize it, and your land earns it.</li><li><b>gKova</b>: for the game.</li><li><b>lKova</b>: for land.</li><li><b>rKova</b>: rewards from our team.</li></ul><p>Many of them can be exchanged for each other.</p>',
  },
  {
    _id: 'sending',
    title: 'How do I send Kova to a friend?',
    content:
      '<p>Open <b>sKova</b> or <b>cKova</b> in the wallet, enter your friend’s ID and the amount, and confirm with your password. A transfer costs 1ϟ.</p><p><b>It cannot be undone</b>, so please check the ID before you confirm.</p><p>Only friends who have verified their identity can get sKova. You can send cKova to everybody.</p>',
  },
  {
    _id: 'limit',
    title: 'How much can I send in a year?',
    content:
      '<p>For sKova that depends on your attendance score: 500,000ϟ while it is below 300, and 700,000ϟ from then on. With a score of 0 it is 50,000ϟ.</p>',
  },
  {
    _id: 'exchange',
    title: 'Can I exchange one kind of Kova for another?',
    content:
      '<p>Yes, with <b>Exchange</b> in the wallet. Choose what you give, and the list beside it shows what you can get for it. The fee stands there before you confirm.</p><p>Without identity verification you can exchange gKova, cKova and Zibu.</p>',
  },
  {
    _id: 'tokenizing',
    title: 'How do I move Kova to a wallet outside the app?',
    content:
      '<p>With <b>Tokenizing</b> in the wallet. It takes cKova, so exchange other kinds for cKova first. You can’t exchange cKova back into sKova.</p><p>Enter the address of your outside wallet, and wait until it is registered. Then choose an amount: 100ϟ or a multiple of it, and up to 1,000ϟ a day. 3% of it is kept as a fee.</p><p>Please check the address well. Nobody can bring back what went to a wrong one.</p>',
  },
  {
    _id: 'attendance',
    title: 'Why should I check in every day?',
    content:
      '<p>Your attendance score begins at 100 with the first check-in. Each further day on which you press the stamp on the attendance page adds at least 2 points. The higher it is, the more you can send in a year. If it falls to 0, you can no longer check in, and you can send only 50,000ϟ a year.</p>',
  },
  {
    _id: 'missed',
    title: 'What happens if I miss a day?',
    content:
      '<p>You lose 3 points. Once your score has reached 300, missed days can’t take it below the last full hundred.</p><p>A day begins at midnight UTC, which may be another time where you live.</p>',
  },
  {
    _id: 'invite',
    title: 'How do I invite a friend?',
    content:
      '<p>Press the share button on the home page or above the list of invited friends, and send the message to your friend. It holds your personal link. An account that is created in the browser where the link was opened counts as invited by you.</p>',
  },
  {
    _id: 'five-friends',
    title: 'What do I get for inviting five friends?',
    content:
      '<p>When five friends whom you invited have verified their identity, you get a coupon for one share of land on Orbisfeld. The list of invited friends shows who has done so.</p>',
  },
  {
    _id: 'verification',
    title: 'Why should I verify my identity?',
    content:
      '<p>It opens the rest of the app to you: Trelpings, sKova, land, attendance, and the list of your invited friends. It also makes sure that each person has one account only, which keeps the game fair.</p>',
  },
  {
    _id: 'verify-how',
    title: 'How do I verify my identity?',
    content:
      '<p>Verify an email address in your profile. Then press <b>KYC Action</b> on the home page. If you see five jewels there instead, collect them all and press them.</p><p>You take three pictures:</p><ul><li>one of yourself in the pose that the app shows,</li><li>one of yourself with your ID card in your hand,</li><li>one of the ID card, with everything on it easy to read.</li></ul><p>Checking them may take up to 14 days. You get an email with the result.</p>',
  },
  {
    _id: 'refused',
    title: 'My verification was refused. What now?',
    content:
      '<p>The app tells you the reason, such as a blurred picture or a name that differs from your ID card. Put it right and apply again. That costs nothing.</p>',
  },
  {
    _id: 'private-key',
    title: 'What is my private key?',
    content:
      '<p>A long text that belongs to your account and proves that you are its owner. Your phone made it when you registered. <b>Never show it to anybody</b>, not even to somebody who says they are from our team: whoever has it can use your account.</p>',
  },
  {
    _id: 'key-file',
    title: 'What is the key file for?',
    content:
      '<p>It holds your private key and brings it to a new phone, so keep a copy of it somewhere else. Until you have one, the app offers it on the home page. To sign in on the new phone you need your password, not this file.</p>',
  },
  {
    _id: 'new-phone',
    title: 'How do I change to a new phone?',
    content:
      '<p>Sign in there with your ID and password. Your coins, your land and your character are all there. To have your private key on the new phone as well, open your profile, press <b>Private key</b> and choose your key file.</p>',
  },
  {
    _id: 'password',
    title: 'What can I do if I have forgotten my password?',
    content:
      '<p>Press <b>Find Password</b> on the sign-in page, or in your profile under <b>Password</b>. We send a code to your verified email address, and with it you set a new password. The code is valid for 10 minutes.</p><p>So verify an address in your profile before you need it. Without one, nobody can give you a new password.</p><p>Do the same if you lose your phone: a new password signs you out there, and nobody gets back in without it.</p>',
  },
  {
    _id: 'signed-out',
    title: 'Why has the app signed me out?',
    content:
      '<p>You can be signed in on one phone at a time, so signing in on another one ends it here. A password reset does so too.</p><p>If that wasn’t you, press <b>Find Password</b> on the sign-in page and set a new password at once. That shuts out everybody else.</p>',
  },
  {
    _id: 'clock',
    title: 'Why does the app ask me to check the time?',
    content:
      '<p>Your phone’s clock must be right to within five minutes. Let your phone set date and time by itself, then start the app again.</p>',
  },
  {
    _id: 'game-money',
    title: 'What are Dol and Zibu?',
    content:
      '<p><b>Dol</b> is what you earn by playing. It pays for homes and better items, and it stays in the game.</p><p><b>Zibu</b> pays for spins, energy, repairs and new looks. You can exchange it for gKova, and gKova for Zibu.</p>',
  },
  {
    _id: 'energy',
    title: 'How do I get more energy in the game?',
    content:
      '<p>A few points come back by themselves each hour, and more in a better home. You can also win some on the reel, or buy it for Zibu.</p>',
  },
  {
    _id: 'land',
    title: 'What do I own when I buy land?',
    content:
      '<p>Shares of a tile on the Orbisfeld map. They give you no right to the real place. You pay with lKova, and each share that you pay for brings a coupon for another one.</p><p>Once your identity is verified, a share earns you 0.3 cKova a day, paid once a week less a fee of 1ϟ. The price rises a little every day.</p>',
  },
  {
    _id: 'delete',
    title: 'How do I delete my account?',
    content:
      '<p>At the end of your profile. Everything in the account is then gone for good: coins, land and character. Send what you want to keep to somebody else first.</p><p>Do you have another question? Write to <a href="mailto:help@velmora.example">help@velmora.example</a>.</p>',
  },
];

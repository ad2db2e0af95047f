/*
 * Holds the English whitepaper as plain data, which WhitepaperBody draws one chapter at a time.
 * The place of a chapter in the array is its number, and the chooser finds its title at the same
 * place in CHAPTER_TITLES, so the two must keep the same order. The comments with numbers and
 * titles help just the maintainer; a heading inside a chapter is an element of its own. Chapter 15
 * refers the reader to chapters 17 and 21 by number, which has to be corrected by hand if chapters
 * move.
 */
import type { WhitepaperText } from '../whitepaperText';

/**
 * Several figures depend on each other. The hourly 0.3ϟ and 0.2ϟ of chapter 5 return in chapter
 * 10, where 100 people earn 100 × 0.3 = 30ϟ an hour, or 720ϟ a day, and their witnesses 20ϟ. The
 * epilogue counts twenty minutes as a third of 0.3ϟ, which is 0.1ϟ. In chapter 7, a score of 100
 * less 3 a day reaches 0 after 34 missed days, hence "more than a month". A change to one rate or
 * score means going through all of these, and chapter 20 names the halving and its day again.
 */
export const en: WhitepaperText = {
  textSize: 15,
  nameSize: 16,
  chapters: [
    // 1. Preface
    [
      'Every one of us gets twenty-four hours a day. A nurse in Lagos gets them, a student in Hanoi, a fisherman in Norway. Nobody can order more, and nobody is given fewer.',
      [
        'Quandrel begins with this small fact. ',
        'Its coin, KOVA, is not dug out by machines and not printed by a bank. It grows with the hours of the people who take part.',
      ],
      'This paper tells how that works: where a coin comes from, what you can do with it, and which rules hold for everybody. It also tells what KOVA is not, and what nobody can promise you.',
      'You don’t have to read it in one go. Each chapter stands on its own, and the list above takes you to any of them.',
    ],

    // 2. Discovery
    [
      'It began with a question that a child could ask: what does everybody have?',
      'Not money. Most of it was shared out before we were born. Not land either, and not a good school around the corner.',
      'Not even the same start. The place where you were born decides a good part of what you will be able to buy.',
      'But time comes to every door, every day, and always in the same amount. It has three qualities that money lacks:',
      { number: 1, text: 'It is fair. An hour is as long for a minister as it is for a waiter.' },
      { number: 2, text: 'It can’t be hoarded. Nobody keeps last year’s hours in a safe.' },
      { number: 3, text: 'It can’t be forged. No machine can live a day of your life for you.' },
      'What if a coin took these qualities from time?',
      'Many digital coins are made by computers that race each other. Whoever has the most computers gets the most coins, and a lot of electricity is gone afterwards.',
      'We wanted the opposite: a coin that comes to you while you cook, sleep or wait for the bus.',
      'For such a coin, three questions need an answer:',
      { number: 1, text: 'How do you count people, and not phones or accounts?' },
      { number: 2, text: 'How does a coin stay with the person who has earned it?' },
      { number: 3, text: 'What can you do with it once you have it?' },
      'The following chapters are our answers. The shortest form of them is this:',
      { takeaway: 'One person, one account, and the same hours for everybody.' },
      'If that sounds simple, good. A rule that everybody can repeat is a rule that everybody can check.',
    ],

    // 3. Human
    [
      { heading: 'People are more than what they earn' },
      'The hour in which you listened to a friend stands on no payslip. Neither does the soup that you took to a neighbour who was ill. Yet we would not want to live in a place without such hours.',
      { heading: 'People trust those whom they know' },
      'In a village everybody knows who has borrowed the ladder. On the internet one person can pretend to be a thousand, and so a promise is worth little there. Trust needs to know that somebody is real.',
      { heading: 'People like to play' },
      'We learn by playing long before we can count. That is why the middle of Velmora is a game and not a table of prices.',
      'You play it with a character of your own. You dress it, train it, buy it a better home and measure yourself against others. The rest of the app is there when you want it.',
      { takeaway: 'A coin for people has to begin with people.' },
      'So KOVA doesn’t ask how rich you are or how fast your computer is. It asks whether you are there.',
      { takeaway: 'And it has to leave them free.' },
      'Nobody has to play, to invite others or to buy land. Your hours count while the app is closed, too. All that we ask for is a sign from you each day, and that takes one press.',
    ],

    // 4. Quandrel, a solution for humanity
    [
      'Quandrel is the name for all that has grown around KOVA: the game and the wallet in Velmora, the land map Orbisfeld, and other apps that know the same account.',
      'You join once. An ID, a password and a pair of keys belong to you from then on. Your phone makes the keys itself, and the private one is not stored on our servers. That keeps it yours, but it also means that we can’t bring it back. Please keep a copy.',
      'Is this a solution for humanity? It won’t cure an illness or end a war. But it is one thing that begins equally for everybody, wherever they live and whatever they own. We think that this is worth a try.',
    ],

    // 5. Quandrel economic model
    [
      { heading: 'Where the coins come from' },
      'KOVA is earned by the hour. In the beginning an hour brought 0.6ϟ to the person who lived it, and 0.4ϟ to the friend who had invited them. Together that was one coin an hour, or 24 a day. The sign ϟ stands for KOVA.',
      'On 10 October 2021 both parts were halved. Since then an hour brings you 0.3ϟ for yourself, and 0.2ϟ for each friend who has joined by your invitation, once you have both verified your identity.',
      { heading: 'Why the friend gets something too' },
      'Somebody has to explain all this, help with the first steps and answer questions late in the evening. In Quandrel this person is called the witness. What the witness gets is a thank-you, and it takes nothing away from you.',
      { heading: 'When you can spend them' },
      'What the hours bring is called fKOVA, or flying KOVA. You can watch it grow, but you can’t spend it yet.',
      'A Trelping brings it down to earth: it turns fKOVA into sKova, which you can send to others. You can ask for one a week. Your identity has to be verified first, so that there is a real person behind the hours.',
      { heading: 'The same day for everybody' },
      'The dots around the coin are the hours of one day. Count them, and you will find 24, whichever of the four people you begin with.',
      { picture: 'day', caption: 'One day, shared by all' },
      'A coin that lies in a drawer does nothing for anybody. It comes alive when it is passed on.',
      { picture: 'cycle', caption: 'Time becomes coins, and coins become time' },
      'Follow the arrows. Your hours become coins. Some day you give a few of them to a friend who has repaired your bicycle.',
      'Your friend buys a share of land with them, or a new look for a character in the game.',
      'And you? You have a bicycle that runs, and a free afternoon that you would have spent on repairing it. So the coins have become time again.',
      'A transfer costs 1ϟ, however much you send. The app shows this before you confirm.',
      { heading: 'The whole model in five sentences' },
      { number: 1, text: 'An hour brings the same to everybody.' },
      {
        number: 2,
        text: 'Whoever has invited you gets something too, and you lose nothing by it.',
      },
      {
        number: 3,
        text: 'Once a week, a Trelping turns what you have earned into coins to spend.',
      },
      { number: 4, text: 'Each kind of coin has its place: the wallet, the game or the land.' },
      { number: 5, text: 'Coins are there to be passed on.' },
    ],

    // 6. A new economy
    [
      'The word economy makes most people think of banks, prices and taxes. We mean something smaller: people who do things for each other and keep count in a friendly way. Five rules hold for all of them:',
      { number: 1, text: 'Nobody can buy faster hours.' },
      { number: 2, text: 'Whoever comes every day may send more.' },
      { number: 3, text: 'Every kind of coin has a purpose.' },
      { number: 4, text: 'What something costs is shown before you confirm, never afterwards.' },
      { number: 5, text: 'What you have confirmed is done, and nobody can take it back.' },
      'The third rule surprises many. Why isn’t there just one coin? Think of a kitchen shelf with three jars: one for the rent, one for the holidays, one for sweets. Nobody needs the jars, but they help.',
      'In the wallet the jars are called lKova for land, gKova for the game and cKova for the whole platform. You fill them by an exchange, which costs 1ϟ. Between gKova and Zibu, the money for spins and repairs, it is free.',
      'How many cKova you get for one sKova depends on your country. It is between one and five, and the form shows the sum before you decide.',
      'You can’t exchange cKova back into sKova. So take only as much as you want to use.',
      'Dol stands apart from all of these. You earn it by playing, it pays for homes and better items, and it never leaves the game. A good player is rich there, and only there.',
    ],

    // 7. Raising the possibility
    [
      { number: 1, text: 'More people. A coin that only two people use is a toy.' },
      'With each friend who joins, there is one more person who may need your help or be able to help you. That is why your account has a link of its own to share. When five of the people whom you have invited have verified their identity, you also get a coupon for a share of land on Orbisfeld.',
      { number: 2, text: 'More days. Trust grows slowly, and it likes company.' },
      'Your attendance score begins at 100. Each day on which you check in adds at least 2 points, and each missed day takes 3 away. From 300 points on, missed days can’t take you below the last full hundred. A high score lets you send more in a year.',
      'If the score falls to 0, you can no longer check in, and you can send only 50,000ϟ a year. From 100 points it takes more than a month of missed days to get there, so a holiday without a phone is no problem at all.',
    ],

    // 8. Presenting a new way
    [
      'A way is easiest to understand when somebody walks it. So let us follow Linh, whom we have made up, through her first weeks.',
      'Linh gets a message with a link from her cousin. She chooses an ID and a password, and her phone makes her keys. She saves a copy of the key file on her computer at home. From this hour on she earns KOVA, but she hardly notices: her character has just lost its first fight, and she wants to win the next one.',
      {
        number: 1,
        text: 'In the first week she plays, and verifies her email address in her profile.',
      },
      {
        number: 2,
        text: 'In the second week she verifies her identity. For one of the pictures she has to copy a pose, and her little brother laughs so much that she needs three tries.',
      },
      {
        number: 3,
        text: 'Then she waits, for up to 14 days. When the answer is there, she asks for her first Trelping. The first 5ϟ go to her cousin, with the note “Thank you!”.',
      },
      'That is the whole way. There was no course to take, no contract to sign and nothing to buy.',
    ],

    // 9. The beauty of time
    [
      'An hour at the dentist’s is long. An hour with an old friend is over before the tea is cold. The clock counts both the same, and so does KOVA.',
      { picture: 'time', caption: 'From sunrise to moonrise' },
      'We like this calm. Your coins grow whether you look at them or not. So you can leave the phone in your pocket and look out of the window.',
      'For all of us together, a day begins at midnight UTC. In Hanoi people are having breakfast then, in Seoul they are on their way to work, and in Lima the sun has just set. It is the same moment, and a new day begins on everybody’s calendar.',
      {
        takeaway:
          'What you do with an hour is up to you. That you get it is something we all share.',
      },
    ],

    // 10. Total amount of KOVA
    [
      'How many KOVA are there? No number was fixed at the start. The total grows with the number of people who take part, and with the time for which they do.',
      { picture: 'total', caption: 'More people, more hours, more coins' },
      'You can work it out on the back of an envelope. A hundred people earn 30ϟ an hour for themselves, which makes 720ϟ a day. If each of them was invited by somebody, another 20ϟ an hour go to their witnesses.',
      'Before 10 October 2021 it was twice as much. The coins that had been earned until then were not touched.',
      'How many there will be in ten years, nobody knows, and we don’t either. Be careful with anybody who tells you a number.',
    ],

    // 11. The absolute principle: one person, one account
    [
      'If hours count, each person may count only once. With ten accounts somebody would have 240 hours a day, and that would be unfair to all who have 24.',
      { picture: 'oneAccount', caption: 'One person, one account' },
      'That is why we want to know that you are you. The verification takes three steps:',
      {
        number: 1,
        text: 'a picture of you in a pose that the app shows you, so that nobody can use an old photo;',
      },
      { number: 2, text: 'a picture of you with your identity card in your hand;' },
      { number: 3, text: 'a picture of the card, with everything on it easy to read.' },
      'We take one person from each country in turn, and then begin again with the first country. So nobody has to wait until a large country is through.',
      'Your data serve to find out who you are, and nothing else. If an identity turns out to be stolen, or one person to have several accounts, the account is restricted at once. This rule has no exceptions.',
    ],

    // 12. Ways to use KOVA
    [
      'A coin is as good as what you can do with it. These ways are open today:',
      { picture: 'uses', caption: 'One coin, many ways' },
      {
        number: 1,
        text: 'Send it. sKova and cKova go to other users, for a favour, for a birthday or for your half of the pizza.',
      },
      {
        number: 2,
        text: 'Buy land with it. Each tile of Orbisfeld has 4,096 shares, and the price of a share rises by 1ϟ each day.',
      },
      {
        number: 3,
        text: 'Play with it. gKova becomes Zibu, and Zibu pays for spins, energy, repairs and new looks.',
      },
      { number: 4, text: 'Exchange it. The wallet shows which kind can become which other one.' },
      {
        number: 5,
        text: 'Take it with you. Tokenizing sends cKova to your own wallet outside the app: 100ϟ or a multiple of it, and up to 1,000ϟ a day. 3% of it is the fee.',
      },
      'And the present in the picture? That is for the KOVA that you get on top: aKova for watching advertisements, and rKova when our team says thank you.',
    ],

    // 13. Quandrel program
    [
      'Quandrel is not one app but several services. They know the same account, so you don’t have to introduce yourself each time.',
      { heading: 'Velmora' },
      'The app that you are reading this in. It has the game in the middle, and around it the wallet, the calendar of your days and the list of the friends you have invited.',
      { heading: 'Orbisfeld' },
      'A map of the world with 1,024 columns and as many rows. You can own shares of its tiles. They give you no right to the real place, but it is nice to see your home town in your own colour.',
      { heading: 'Gestaro' },
      'The identity verification. It makes sure that there is one person behind each account.',
      { heading: 'Dorvik' },
      'Another app, with a coin of its own. Your wallet shows how much of it you have, beside all the kinds of KOVA.',
    ],

    // 14. Human footsteps
    [
      'On a beach you can see that somebody has been there. In an app you usually can’t. We like beaches.',
      { picture: 'footsteps', caption: 'Day by day, step by step' },
      'So each day on which you check in leaves a mark on your calendar. After a year there is a path, with gaps where you were ill, in love or simply too busy.',
      'The gaps belong to it. A program would never miss a day. A person does, and comes back.',
    ],

    // 15. Quandrel movement
    [
      'Hardly anybody joins a movement because of a poster. People come because somebody whom they trust says: have a look at this.',
      'In Quandrel that is the witness, and we mean the word seriously. A witness knows the person whom they invite. If you would like to be one, we have three requests:',
      { number: 1, text: 'Invite only people who want to be invited.' },
      { number: 2, text: 'Tell them about the limits too. They are in chapters 17 and 21.' },
      { number: 3, text: 'Be there in the first days. That is when the questions come.' },
      'Everybody whom you have invited stands in a list in the app, with what their hours have brought you. Perhaps you will find a name there to which you haven’t written for a while.',
    ],

    // 16. We are human
    [
      'People forget passwords. They lose phones and type a 7 where a 1 should be. We know that because we do it ourselves.',
      'Where we can help, we do. A code by email lets you set a new password. The key file brings your key to a new phone. A Trelping that has failed can be repeated the next day, and nothing is lost.',
      'Where we can’t help, we tell you before, not after. Coins sent to a wrong ID, a key without a copy, a deleted account: nobody can bring these back. That is why the app asks once more at such places, even if you are in a hurry.',
      { takeaway: 'Machines should be patient with people, not people with machines.' },
    ],

    // 17. Quandrel restrictions
    [
      'Some things are limited, and you should know them before you make plans:',
      { number: 1, text: 'You have to be at least 12 years old.' },
      {
        number: 2,
        text: 'Trelpings, sKova, land, invitations and the daily check-in are only for users who have verified their identity.',
      },
      {
        number: 3,
        text: 'In a year you can send up to 500,000ϟ. From an attendance score of 300 on, it is 700,000ϟ.',
      },
      { number: 4, text: 'There is one Trelping a week.' },
      {
        number: 5,
        text: 'You can be signed in on one phone at a time. A second one ends the session on the first.',
      },
      'Other things are forbidden: using somebody else’s identity, having several accounts, selling or lending an account, and letting a program play for you. Whoever does so can lose the account.',
    ],

    // 18. Issuance of KOVA
    [
      'New KOVA comes about in three ways. The small letter in front tells you which one it was:',
      {
        number: 1,
        text: 'f for flying: earned with your own hours and those of the friends you have invited.',
      },
      { number: 2, text: 'a for advertisement: earned by watching one.' },
      { number: 3, text: 'r for reward: given by the Quandrel team.' },
      'All other kinds come about when a Trelping or an exchange turns one kind into another. Only cKova also grows on land: each share on Orbisfeld earns its verified owner some every day.',
      'There are coupons as well. A coupon is not a coin: it pays for one share of land on Orbisfeld, whatever the price is on that day.',
      'You won’t find a button that sells you KOVA for money. There is none.',
    ],

    // 19. Team
    [
      'It takes many hands to run all this. The 23 people on this page are made up: their names, their faces and their jobs. But the work that they stand for is real.',
      {
        team: [
          { portrait: 'alma', name: 'Alma', role: 'Keeps it all together' },
          { portrait: 'bruno', name: 'Bruno', role: 'Wallet' },
          { portrait: 'chiara', name: 'Chiara', role: 'Characters' },
          { portrait: 'daniel', name: 'Daniel', role: 'Android' },
          { portrait: 'elif', name: 'Elif', role: 'Identity checks' },
          { portrait: 'femi', name: 'Femi', role: 'Partners' },
          { portrait: 'greta', name: 'Greta', role: 'Accounts and taxes' },
          { portrait: 'hana', name: 'Hana', role: 'Translations' },
          { portrait: 'ivan', name: 'Ivan', role: 'Servers' },
          { portrait: 'jamal', name: 'Jamal', role: 'Fights and ranks' },
          { portrait: 'keiko', name: 'Keiko', role: 'Animations' },
          { portrait: 'liam', name: 'Liam', role: 'Land map' },
          { portrait: 'mina', name: 'Mina', role: 'Answers your mails' },
          { portrait: 'noor', name: 'Noor', role: 'Security' },
          { portrait: 'oskar', name: 'Oskar', role: 'Law' },
          { portrait: 'priya', name: 'Priya', role: 'Trelpings' },
          { portrait: 'rafael', name: 'Rafael', role: 'Sounds' },
          { portrait: 'rosa', name: 'Rosa', role: 'Finds the mistakes' },
          { portrait: 'samuel', name: 'Samuel', role: 'Community' },
          { portrait: 'thandi', name: 'Thandi', role: 'Screens' },
          { portrait: 'uma', name: 'Uma', role: 'Events' },
          { portrait: 'viktor', name: 'Viktor', role: 'Data' },
          { portrait: 'wen', name: 'Wen', role: 'Makes the coffee, and the reel' },
        ],
      },
      'There is one address for all of them: help@velmora.example.',
    ],

    // 20. Timeline
    [
      'Four stations, three of them behind you:',
      { picture: 'timeline', caption: 'The road so far' },
      {
        number: 1,
        text: '1 June 2021. A share of land on Orbisfeld costs 2,000ϟ. Since then the price has risen by 1ϟ each day.',
      },
      { number: 2, text: '10 October 2021. From this day on, an hour brings half as much KOVA.' },
      {
        number: 3,
        text: 'The day on which you joined. Your own timeline begins there, and your profile remembers the date.',
      },
      {
        number: 4,
        text: 'Tomorrow. We announce things when they are finished, so there is no date here.',
      },
    ],

    // 21. Exemption from liability
    [
      'This is the least entertaining chapter. Please read it all the same before you decide anything.',
      {
        number: 1,
        text: 'The value of KOVA is not guaranteed, neither today nor in the future. KOVA is not money, and no kind of it is a bond, a security or collateral.',
      },
      {
        number: 2,
        text: 'What has been sent can’t be returned. Please check the ID or the address before you confirm.',
      },
      {
        number: 3,
        text: 'A wallet outside the app is not ours. We are not responsible for its fees or its faults.',
      },
      {
        number: 4,
        text: 'Deals between users are their own affair. We take no part in them, don’t decide in disputes and don’t make up for losses.',
      },
      {
        number: 5,
        text: 'Land on Orbisfeld is a share of a tile on a map. It gives you no right to the real place.',
      },
      'This paper explains, but it is no contract. What holds between you and us is in the terms of use.',
    ],

    // 22. Epilogue
    [
      'If you have read all of this, it has taken you about twenty minutes. In that time you have earned 0.1ϟ.',
      'We hope that it was worth more than that to you. Now put the phone away for a while. Somebody near you has the same twenty-four hours today, and might like to spend one of them with you.',
      { takeaway: 'Time is precious. Thank you for yours.' },
    ],
  ],
};

/**
 * The terms of use in English, as HTML. Given the name Velmora they speak of this app, otherwise of
 * all apps of the ecosystem.
 */
export function termsTextEn(termsSelector?: unknown): string {
  // The selector only chooses between two fixed pairs and is never put into the HTML itself. The
  // comparison is strict, so undefined, 'velmora' or any other value gives the ecosystem wording.
  // The introduction is used once, in section 1, and must read well after "your use of" in both
  // forms. The short name is used everywhere else, so each sentence around it has to be true and
  // grammatical for a single app as well as for the ecosystem. With 'Velmora' the name appears 27
  // times, once in the introduction and 26 times through the short name.
  const [introduction, name] =
    termsSelector === 'Velmora'
      ? ['Velmora, an app of the Quandrel ecosystem', 'Velmora']
      : ['the apps and services of the Quandrel ecosystem', 'Quandrel'];

  // This text is the pattern for the translations. The tests compare their tags in order and their
  // figures as a sorted list, so a new section, list item, bold passage or number has to be added
  // to every language as well. The same holds for another use of the name, since its occurrences
  // are counted. Numbers in words are not seen by the tests: "one account" adds no figure, while
  // "1 account" would. It is also what loadTerms shows when a translation cannot be loaded, so
  // readers of other languages may get it too.
  return `
<h2>1. What these terms cover</h2>
<p>These terms apply to your use of ${introduction}. They are an agreement between you and the Quandrel team ("we"). By tapping Accept and creating an account you agree to them. If you do not agree, please do not use ${name}.</p>
<p>Some functions have rules of their own, which are shown where you use them. If such a rule differs from these terms, the rule applies to that function.</p>

<h2>2. Who can use ${name}</h2>
<ul>
<li>You must be at least 12 years old. If the law of your country treats you as a minor, you need the permission of a parent or guardian.</li>
<li>Each person may have one account only.</li>
<li>What you tell us about yourself must be true. Some of it cannot be changed after registration.</li>
</ul>

<h2>3. Your ID, password and private key</h2>
<p>Your account in ${name} consists of an ID, a password and a pair of keys that is made on your phone. Keep the password and the private key to yourself: whoever has them can use your account and your assets.</p>
<p><b>The private key is not stored on our servers. If you lose it, we cannot recover it.</b> Please back up the key file that ${name} creates and keep the copy outside your phone. You can have a new key made. This may cost a fee, and the old key stops working.</p>
<p>If you think that somebody else uses your account, reset your password by email at once and write to us.</p>

<h2>4. Attendance</h2>
<p>${name} counts a day of attendance when you check in. Days without a check-in lower your attendance score. If the score becomes 0, ${name} takes no more check-ins. The score also sets how much you can transfer in a year.</p>

<h2>5. KOVA and your wallet</h2>
<p>KOVA is the coin of the Quandrel ecosystem. The wallet in ${name} shows it in several asset kinds, each with a use of its own.</p>
<ul>
<li>KOVA and its asset kinds are not money, securities, bonds or collateral. We do not guarantee that they have or keep a value, and we do not buy them back.</li>
<li>Fees, limits and the amount are shown before you confirm. Fees are not refunded.</li>
<li><b>A transfer, an exchange or a Tokenizing request cannot be undone.</b> Tokenizing sends cKova as tokens to a wallet outside of the app. Other kinds are exchanged for cKova first, and you cannot exchange cKova back into sKova. Please check the receiver's ID or the wallet address before you confirm. We cannot return what was sent to the wrong place.</li>
<li>An outside wallet does not belong to ${name}. Its provider's terms and fees apply there, and we are not responsible for it.</li>
</ul>
<p>Taxes on what you receive or sell through ${name} are your own responsibility.</p>

<h2>6. The game</h2>
<p>Characters, items, buildings, spins and ranks in ${name} exist only in the game. You may use them there, but you do not own them, and they cannot be paid out. Boxes, spins and fights have random results. What you spend on them is not returned, whatever the result.</p>
<p>We may change the game, its items and its prices to keep ${name} fair and working.</p>

<h2>7. Land</h2>
<p>The land that ${name} offers is a share of a tile on the Orbisfeld map. It gives you no right to real land, to buildings or to anything else at that place. A purchase is final once you have confirmed it.</p>

<h2>8. Identity verification</h2>
<p>Before you can use all functions of ${name}, you have to verify your identity (KYC). It opens, for example, land, the daily check-in and Trelping, which turns what you have earned by the hour into sKova. For this, ${name} asks for photos of you and of your identity document. Please use only your own document and follow the steps on the screen. We may refuse an application, ask for new photos, or verify you again later. Repeating the verification may cost a fee, which is shown before you agree to it.</p>

<h2>9. Rewards, advertisements and invitations</h2>
<p>${name} may reward you for attendance, for watching advertisements, for completing the missions of partners, or for inviting others. Rewards can change or end, and they are not available in every country. Where a partner decides whether a reward is due, ${name} cannot give it without the partner's confirmation. You may invite only people who want to be invited.</p>

<h2>10. What is not allowed</h2>
<p>When you use ${name}, you must not:</p>
<ul>
<li>use another person's identity, or have more than one account;</li>
<li>sell, rent or lend your account;</li>
<li>use programs, changed versions of the app, a wrong clock or faults of the app to gain an advantage;</li>
<li>attack or overload our services, or try to reach the data of others;</li>
<li>cheat, threaten or harass others, or break the law.</li>
</ul>
<p>If you do, we may take back what was gained, restrict your use of ${name}, or close your account. You can write to us if you think that this was a mistake.</p>

<h2>11. Your data</h2>
<p>To run your account, ${name} processes your ID, your email address, your public key, what you enter in your profile, and the records of your attendance, your assets and the game. In addition:</p>
<ul>
<li>Identity photos serve only to verify who you are.</li>
<li>A verified telephone number is stored with one-way encryption and serves only to detect duplicate accounts.</li>
<li>Your approximate position serves only to open the land map near you. An outside service finds it from your internet address.</li>
<li>Notifications are sent to your phone. You can turn them off in the settings.</li>
</ul>
<p>Other users of ${name} can see your ID, your place in the rankings, and the transfers between you and them. Your witness, the person who invited you, also sees whether you are active and verified. We do not sell your data. You can ask us what we hold about you and have it corrected.</p>

<h2>12. Updates and interruptions</h2>
<p>${name} needs an internet connection and a phone whose clock is right. We may ask you to install an update before you go on. The services may be interrupted for maintenance or by faults, and we cannot promise that they are always available.</p>

<h2>13. Our responsibility</h2>
<p>We provide ${name} with care, but as it is. We are not responsible for losses caused by a lost or shared password or private key, by wrong details that you confirmed, by dealings between users, or by services of others to which ${name} leads. Nothing in these terms limits rights that the law of your country gives you and that cannot be given up, nor our responsibility for intent or gross negligence.</p>

<h2>14. Deleting your account</h2>
<p>You can delete your account in ${name}. It is then deleted for good, together with your assets, your items and your land, and none of it can be recovered. Please transfer what you want to keep before you do so. We keep only what the law requires, and the records of transfers that belong to others as well.</p>

<h2>15. Changes to these terms</h2>
<p>We may change these terms when ${name} or the law changes. The new terms are shown in the app. If you do not agree to them, you can delete your account. If a single rule turns out to be invalid, the others still apply.</p>

<h2>16. Contact</h2>
<p>Do you have a question about ${name} or these terms? Write to <a href="mailto:help@velmora.example">help@velmora.example</a>.</p>
`;
}

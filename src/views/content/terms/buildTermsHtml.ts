/** Asks for the terms as they are shown to a new user. */
export const TERMS_OF_REGISTRATION = 'registration';
/**
 * The default variant of buildTermsHtml. It is not compared with anything: every value other than
 * TERMS_OF_REGISTRATION leads to the text for players, so a misspelt variant such as
 * 'Registration' gives that text too and raises no error.
 */
const TERMS_IN_GAME = 'game';

/**
 * Holds just the heading of section 1. The paragraph that belongs under it depends on the variant,
 * so buildTermsHtml puts one of the next two constants directly after it.
 */
const beginning = `
<h2>1. What these terms cover</h2>
`;

/**
 * Refers to the terms of use as just read and to a tap on Accept, so it fits only where those
 * terms come first and such a button follows.
 */
const forRegistration = `<p>Velmora is a game with an account around it. These terms apply to the game, beside the terms of use that you have just read. By tapping Accept and creating an account you agree to both.</p>
`;

/**
 * For somebody who has an account already: agreement comes from playing, and no button is
 * mentioned.
 */
const forPlayers = `<p>These terms apply to the game of Velmora, beside the terms of use of your account. By playing you agree to both.</p>
`;

/**
 * Sections 2 to 9, shared by both variants. The numbers are typed by hand and continue from the
 * heading in the first constant, so a section put in between means renumbering those after it.
 * Some rules also stand in the terms of use, such as one account for each person, random results
 * of boxes, spins and fights, and no payout of game items. A change to one of them has to be made
 * in both texts, and there in every translation, or the two documents that a user agrees to
 * contradict each other.
 */
const rest = `
<h2>2. Your character</h2>
<p>You play with a character of your own. Its looks, items, abilities and level belong to your account. They cannot be moved to another account, sold outside the game or paid out.</p>

<h2>3. Dol, Zibu and energy</h2>
<ul>
<li>Dol, Zibu and energy are used in the game. The price of each purchase, upgrade and repair is shown before you confirm it.</li>
<li><b>A confirmed purchase cannot be undone.</b> What you have spent is not returned.</li>
<li>We may change prices and rewards to keep the game fair. What you have already bought stays yours.</li>
</ul>

<h2>4. Chance</h2>
<p>Boxes, spins and fights have random results. An upgrade can fail. Nobody can promise you a certain item or a win, and nobody may offer you one for money.</p>

<h2>5. Fights and rankings</h2>
<p>Other players see your ID, your character and your place in the rankings, and they can be matched with you in a fight. Rank points go up when you win and down when you lose.</p>

<h2>6. Walking</h2>
<p>The game can reward the steps that your phone counts. Only steps that you have walked yourself count. Please watch the traffic and your surroundings while you walk, not the screen.</p>

<h2>7. Fair play</h2>
<p>When you play, you must not:</p>
<ul>
<li>use programs that play for you, or changed versions of the app;</li>
<li>change the clock of your phone or the steps that it counts;</li>
<li>use a fault of the game for your gain. Please tell us about it instead;</li>
<li>play with more than one account.</li>
</ul>
<p>If you do, we may take back what was gained, remove you from the rankings, or close your account.</p>

<h2>8. Breaks and the end of the game</h2>
<p>The game needs the internet and our services. They may be interrupted for maintenance or by faults. If you delete your account, your character and everything that it owns are deleted with it, for good.</p>

<h2>9. Questions</h2>
<p>Write to <a href="mailto:help@velmora.example">help@velmora.example</a> if something in the game or in these terms is not clear.</p>
`;

/** The terms of the game as HTML, the same in every language. */
export const buildTermsHtml = (variant: string = TERMS_IN_GAME): string =>
  beginning + (variant === TERMS_OF_REGISTRATION ? forRegistration : forPlayers) + rest;

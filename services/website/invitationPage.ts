import { html } from 'hono/html';

/** Names who invites, and leads to the app. `html` escapes the name. */
export const invitationPage = (userId: string) => html`<!doctype html>
<html lang="en">
  <head>
    <meta charset="utf-8" />
    <meta name="viewport" content="width=device-width, initial-scale=1" />
    <title>${userId} invites you to Velmora</title>
    <link rel="icon" href="/static/images/app/favicon.png" />
    <link rel="stylesheet" href="/frame/theme.css" />
    <link rel="stylesheet" href="/website/page.css" />
  </head>
  <body class="invitation">
    <header>
      <img src="/static/images/ads/luckybox/giftbox.gif" alt="" width="120" height="120" />
      <h1><b>@${userId}</b> invites you to Velmora</h1>
      <p>
        Open the app here and create your account. It then counts as invited by ${userId}, who earns a
        little by it once you have both verified your identity.
      </p>
      <a class="open" href="/">Open the app</a>
      <a href="/website/">What is Velmora?</a>
    </header>
  </body>
</html>`;

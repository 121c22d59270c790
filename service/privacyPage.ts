import { html } from 'hono/html';

export const privacyPage = html`<!doctype html>
  <html lang="en">
    <head>
      <meta charset="utf-8" />
      <meta name="viewport" content="width=device-width, initial-scale=1" />
      <title>Privacy · Tembari</title>
      <style>
        body { max-width: 34rem; margin: 0 auto; padding: 32px 22px 64px; background: #fffdf8; color: #2e2a3b; font: 18px/1.6 system-ui, sans-serif }
        h1 { font-size: 30px; line-height: 1.2 }
        h2 { margin: 32px 0 4px; font-size: 20px }
        p { margin: 0 }
        a { color: #2b6a96 }
      </style>
    </head>
    <body>
      <h1>Your family’s privacy</h1>
      <p>Tembari keeps only what it needs to remember how far your child has come, and only you can see it.</p>
      <h2>What is saved</h2>
      <p>Your e-mail address and phone number, your child’s nickname, age and class, and the activities your child has finished.</p>
      <h2>Your child’s voice</h2>
      <p>Tembari listens only after you have allowed it, and only while your child talks to a companion or reads aloud. You can withdraw this at any time in the Parent Zone.</p>
      <h2>What never happens</h2>
      <p>There is no advertising, and nothing about your family is sold or shared.</p>
      <h2>On this device</h2>
      <p>Signing out removes your family’s learning data from the device.</p>
      <h2>Questions</h2>
      <p>Write to <a href="mailto:privacy@tembari.example">privacy@tembari.example</a>, also if you want everything about your family deleted.</p>
    </body>
  </html>`;

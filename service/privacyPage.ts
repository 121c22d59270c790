/*
 * Holds the privacy notice as one complete HTML page with its own styles, no script and no
 * inserted values. The template is evaluated once when the module loads, so every reader gets the
 * same text, whatever the family or its settings.
 */
import { html } from 'hono/html';

/**
 * The text makes promises about what other code does: what is saved, where recordings go, what
 * signing out removes and what stays on the device. Nothing ties these sentences to that code, so
 * a change there needs a change here. The same holds for the names of settings that a reader is
 * told to open. Literal parts of an `html` template are not escaped, which is why the ampersand is
 * written as an entity.
 */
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
        p + p { margin-top: 10px }
        a { color: #2b6a96 }
      </style>
    </head>
    <body>
      <h1>Your family’s privacy</h1>
      <p>Tembari remembers what your child has done, so that tomorrow can go on where today ended. Other families see nothing of it, except a story that you choose to share.</p>
      <h2>What is saved online</h2>
      <p>About you: your e-mail address and phone number, what you chose about your child’s voice, and which family invited you.</p>
      <p>About your child: nickname, age and class, what your child plays and reads, and the answers in class activities.</p>
      <p>The stories that your family makes are saved, too.</p>
      <h2>Your child’s voice</h2>
      <p>Tembari listens only after you have allowed it, and only while your child talks to a companion or reads aloud.</p>
      <p>The short recordings go to Groq, which turns them into words. Your child’s question and the talk just before it go to Groq for a reply. The reply may go to ElevenLabs, which speaks it. Neither the recordings nor the words are saved in your child’s profile.</p>
      <p>You can change your mind at any time: open Parent settings, then “Voice &amp; language”.</p>
      <h2>What never happens</h2>
      <p>There is no advertising, and nothing about your family is sold.</p>
      <h2>On this device</h2>
      <p>Signing out removes the stories that you kept here, your family’s names, your child’s places in books and lessons, what your child counted in “Count to three” and built in the worlds, and the daily reminder.</p>
      <p>Workbook answers, all other finished number games and activities that could not be sent yet stay here, ready for when you sign in again. They go when you delete the app.</p>
      <h2>Questions</h2>
      <p>Write to <a href="mailto:privacy@tembari.example">privacy@tembari.example</a>, also if you want your child’s records or your whole account deleted.</p>
    </body>
  </html>`;

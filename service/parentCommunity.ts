/*
 * Builds a page of short family ideas and a list of links, once, when the module loads. Each idea
 * becomes an article through a nested `html` template, which Hono inserts as markup, while the
 * plain strings inside it are escaped. The links cover a web address, mail, telephone, a path on
 * the same host and an app store scheme, so whatever shows the page meets each of these kinds.
 */
import { html } from 'hono/html';

/**
 * The template takes each entry apart by position: title, teller, text. The styles colour the
 * second and third article by their place, so a new order moves the colours to other ideas, and a
 * fourth entry would look like the first.
 */
const ideas = [
  ['Roti shapes', 'Ananya’s Papa, Pune', 'We roll little rotis into a moon, a leaf and a cloud. Guessing the shape is half the fun.'],
  ['The button market', 'Zoya’s Ammi, Lucknow', 'Old buttons are money, cushions are shops. “Two red ones, please!” Counting happens by itself.'],
  ['Three sounds at night', 'Arjun’s Naani, Kochi', 'Before sleep we lie still and find three sounds: a fan, a dog, a far train.'],
] as const;

/** What parents tell each other. Its links are of every sort, as people write them. */
export const parentCommunityPage = html`<!doctype html>
  <html lang="en">
    <head>
      <meta charset="utf-8" />
      <meta name="viewport" content="width=device-width, initial-scale=1" />
      <title>Ideas from other families</title>
      <style>
        body { max-width: 36rem; margin: 0 auto; padding: 22px 20px 48px; background: #fff; color: #2e2a3b; font: 17px/1.6 system-ui, sans-serif }
        h1 { margin: 0 0 18px; font-size: 25px; line-height: 1.25 }
        article { margin: 0 0 14px; padding: 18px 20px; border-radius: 20px; background: #f3eef9 }
        article:nth-of-type(2) { background: #fff2dc }
        article:nth-of-type(3) { background: #e4f3ee }
        h2 { margin: 0; font-size: 19px }
        small { color: #605d70; font-size: 14px }
        p { margin: 6px 0 0 }
        ul { margin: 26px 0 0; padding: 0; list-style: none }
        a { display: inline-block; padding: 10px 0; color: #4e396f; font-weight: 600 }
      </style>
    </head>
    <body>
      <h1>Ideas from other families</h1>
      ${ideas.map(([title, from, text]) => html`<article><h2>${title}</h2><small>${from}</small><p>${text}</p></article>`)}
      <ul>
        <li><a href="https://families.tembari.example/ideas">More ideas on the web</a></li>
        <li><a href="mailto:ideas@tembari.example">Write to us with yours</a></li>
        <li><a href="tel:+911800000000">Call the parents’ line</a></li>
        <li><a href="/api/parent-community/rules">House rules</a></li>
        <li><a href="market://details?id=example">A game that another app sells</a></li>
      </ul>
    </body>
  </html>`;

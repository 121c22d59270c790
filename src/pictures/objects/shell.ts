/** A fan of a seashell on a 100 × 100 frame, drawn alone and ten to a card. */
export const shell =
  '<path fill="#E9A08C" d="M50 90C44 90 38 86 37 80C18 72 6 54 6 40C6 30 14 24 22 26C24 16 34 11 42 15C46 9 54 9 58 15C66 11 76 16 78 26C86 24 94 30 94 40C94 54 82 72 63 80C62 86 56 90 50 90Z"/>' +
  '<path fill="#F7C4B2" d="M47 80C40 58 30 40 20 27C13 25 6 31 6 40C6 54 18 72 37 80ZM50 80C50 54 50 34 50 11C46 11 43 13 41 16C42 38 45 58 48 80ZM53 80C58 58 66 40 76 21C72 14 64 13 59 15C56 38 54 58 52 80Z"/>' +
  '<path fill="none" stroke="#C9745F" stroke-width="3" stroke-linecap="round" d="M46 78C40 58 32 42 22 27M49 78C47 54 44 34 41 16M51 78C53 54 56 34 59 16M54 78C60 58 68 42 78 27"/><path fill="#C9745F" d="M36 78C44 74 56 74 64 78C64 86 56 91 50 91C44 91 36 86 36 78Z"/><path fill="none" stroke="#FFF1EA" stroke-width="4" stroke-linecap="round" d="M13 42C13 38 15 35 18 34"/>';

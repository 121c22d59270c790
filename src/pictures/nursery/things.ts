/**
 * Holds drawings as bare SVG markup, to be placed inside an svg element that the user of a drawing
 * supplies. Pieces are painted in the order written: a surface first, then its shade, then light
 * and details. The apple without its leaf and the bird without legs and wing stand apart so that
 * other pictures can finish them differently; things adds the missing parts, and so must come
 * after both. The surrounding element has to set round line caps, because the orange's pores are
 * strokes of no length, which show nothing without them.
 */
export const appleBody =
  '<path fill="#EF7465" d="M50 31C43 23 33 21 25 25C10 32 7 50 13 68C18 84 30 97 42 94C46 93 48 92 50 92C52 92 54 93 58 94C70 97 82 84 87 68C93 50 90 32 75 25C67 21 57 23 50 31Z"/>' +
  '<path fill="#8E1F3A" opacity=".2" d="M75 25C90 32 93 50 87 68C82 84 70 97 58 94C54 93 52 92 50 92C70 88 84 58 75 25Z"/>' +
  '<path fill="none" stroke="#7A2036" stroke-width="4" opacity=".35" d="M40 31C46 36 54 36 60 31"/><path fill="none" stroke="#7A5136" stroke-width="6" d="M50 32C49 23 51 14 55 8"/>' +
  '<ellipse cx="26" cy="45" rx="5.5" ry="11" fill="#FFFFFF" opacity=".5" transform="rotate(20 26 45)"/>';

/** A bird without its legs and wings, which a flying one holds in another way. */
export const birdBody =
  '<path fill="#3A7CAA" d="M24 60L3 50C0 48 1 44 5 44L32 44Z"/>' +
  '<path fill="#6BAFD8" d="M84 34C84 17 72 7 58 7C42 7 34 19 32 33C29 44 20 46 16 50C16 72 32 85 52 85C74 85 84 66 84 34Z"/>' +
  '<path fill="#DDF0FA" d="M83 46C80 70 68 85 52 85C44 85 37 83 31 79C52 78 62 62 66 47C72 50 78 50 83 46Z"/>' +
  '<path fill="#F5B33E" d="M82 22L98 29C100 30 100 33 98 34L82 38Z"/><path fill="#D9822B" d="M83 31H99C99.5 33 99 33.7 98 34L82 38Z"/>' +
  '<circle cx="67" cy="27" r="5.6" fill="#2E2A3B"/><circle cx="65" cy="25" r="2" fill="#FFFFFF"/><ellipse cx="68" cy="40" rx="6" ry="3.8" fill="#F2A7B5"/>' +
  '<path fill="#3A7CAA" d="M52 9C50 4 52 1 56 0C57 3 58 5 62 7Z"/>';

/**
 * Everyday things on a frame from (0, 0) to (100, 100). A thing that can be dyed names its surface colour exactly once;
 * its light and shade are see-through, so that they suit every dye. No ids: many pictures share one document.
 */
export const things = {
  bean:
    '<path fill="#B4574F" d="M23 24C39 6 66 12 76 32C82 44 92 50 88 68C83 89 56 94 45 80C37 70 42 62 32 56C17 48 13 36 23 24Z"/>' +
    '<path fill="#8C3B3F" d="M76 32C82 44 92 50 88 68C83 89 56 94 45 80C58 86 73 80 77 65C80 53 76 42 76 32Z"/>' +
    '<path fill="none" stroke="#F6DFC4" stroke-width="5" d="M34 56C42 60 43 66 44 73"/>' +
    '<path fill="none" stroke="#E39A8B" stroke-width="6" d="M32 30C39 23 48 22 55 25"/>',

  soil:
    '<path fill="none" stroke="#6BA750" stroke-width="5" d="M14 62C14 54 11 48 6 44M17 60C18 52 22 46 28 43M84 60C83 52 80 47 75 44M88 62C88 53 91 47 96 43"/>' +
    '<path fill="#A06E48" d="M3 80C3 66 16 58 30 55C42 50 60 50 70 55C85 58 97 66 97 80C97 88 92 92 85 92H15C8 92 3 88 3 80Z"/>' +
    '<path fill="#7A4F35" d="M3 80C3 77 3.7 74 5 71C24 80 40 70 54 76C70 82 84 74 95 71C96.3 74 97 77 97 80C97 88 92 92 85 92H15C8 92 3 88 3 80Z"/>' +
    '<path fill="none" stroke="#C2936A" stroke-width="4.5" d="M25 62C31 59 37 58 43 58"/>' +
    '<ellipse cx="62" cy="64" rx="6" ry="4" fill="#E4CFAE"/><ellipse cx="28" cy="83" rx="7" ry="4.5" fill="#D2AC82"/><ellipse cx="76" cy="84" rx="5" ry="3.5" fill="#D2AC82"/><circle cx="50" cy="86" r="2.8" fill="#B58760"/><circle cx="44" cy="66" r="2.6" fill="#7A4F35"/><circle cx="80" cy="67" r="2.4" fill="#7A4F35"/>',

  pot:
    '<path fill="#DD7F55" d="M20 36H80L72 86C71 92 67 95 61 95H39C33 95 29 92 28 86Z"/>' +
    '<path fill="#BC6040" d="M80 36L72 86C71 92 67 95 61 95H48C58 93 62 88 63 82L69 36Z"/>' +
    '<rect x="11" y="16" width="78" height="24" rx="8" fill="#EE9A6C"/>' +
    '<path fill="#CE7049" d="M72 16H81Q89 16 89 24V32Q89 40 81 40H66Q72 38 72 30Z"/>' +
    '<path fill="none" stroke="#FFF1DF" stroke-width="4.5" d="M30 66L37 56L44 66L51 56L58 66L65 56L71 65"/>' +
    '<path fill="none" stroke="#FBC8A4" stroke-width="4" d="M20 24H36"/>',

  trowel:
    '<g transform="rotate(40 50 50)"><path fill="#AEB9C9" d="M33 50C33 46 36 44 40 44H60C64 44 67 46 67 50C68 72 62 90 50 101C38 90 32 72 33 50Z"/>' +
    '<path fill="#D9E1EA" d="M33 50C33 46 36 44 40 44H50V101C38 90 32 72 33 50Z"/>' +
    '<path fill="none" stroke="#8592A6" stroke-width="7" d="M50 46V30"/>' +
    '<rect x="40" y="-6" width="20" height="39" rx="10" fill="#E2657A"/><path fill="#B94860" d="M50 -6C56 -6 60 -1 60 4V23C60 29 56 33 50 33C54 28 54 2 50 -6Z"/>' +
    '<circle cx="50" cy="3" r="3" fill="#FBDCE2"/></g>',

  sprout:
    '<path fill="none" stroke="#6BA750" stroke-width="7" d="M50 84C51 68 49 58 50 46"/>' +
    '<path fill="#8FC56B" d="M50 50C47 27 30 14 7 17C9 39 26 54 50 50Z"/><path fill="#6BA750" d="M50 50C36 40 24 29 7 17C9 39 26 54 50 50Z"/>' +
    '<path fill="#A6D681" d="M50 44C49 22 66 7 93 9C93 32 76 49 50 44Z"/><path fill="#7DB85C" d="M50 44C65 34 79 22 93 9C93 32 76 49 50 44Z"/>' +
    '<path fill="#8A5A3C" d="M10 90C14 78 32 73 50 73C68 73 86 78 90 90C91 94 88 96 84 96H16C12 96 9 94 10 90Z"/>' +
    '<path fill="none" stroke="#AC7A54" stroke-width="4" d="M24 83C30 80 36 79 42 79"/><circle cx="66" cy="86" r="3.4" fill="#D9C3A8"/>',

  root:
    '<path fill="#9A6946" d="M6 50C20 45 34 49 50 48C66 47 80 44 94 50V88C94 94 90 97 84 97H16C10 97 6 94 6 88Z"/>' +
    '<path fill="#7A4F35" d="M94 50V88C94 94 90 97 84 97H16C10 97 6 94 6 88V86C40 92 78 90 84 48C88 48 91 49 94 50Z"/>' +
    '<path fill="none" stroke="#FBEBD2" stroke-width="5" d="M50 50C51 64 48 74 50 89M50 58C42 64 34 64 26 72M50 64C58 70 66 68 75 76M49 74C43 78 39 80 36 87M50 76C56 80 60 82 63 88"/>' +
    '<path fill="none" stroke="#6BA750" stroke-width="7" d="M50 50V30"/>' +
    '<path fill="#8FC56B" d="M50 34C46 17 32 8 13 11C16 28 31 39 50 34Z"/><path fill="#6BA750" d="M50 34C38 28 26 20 13 11C16 28 31 39 50 34Z"/>' +
    '<path fill="#A6D681" d="M50 30C50 13 64 2 86 5C85 22 71 34 50 30Z"/><path fill="#7DB85C" d="M50 30C63 22 75 14 86 5C85 22 71 34 50 30Z"/>',

  bud:
    '<path fill="none" stroke="#6BA750" stroke-width="7" d="M50 96C52 80 48 66 50 52"/>' +
    '<path fill="#8FC56B" d="M50 88C46 70 32 60 13 62C15 80 31 92 50 88Z"/><path fill="#6BA750" d="M50 88C38 80 26 72 13 62C15 80 31 92 50 88Z"/>' +
    '<path fill="#7DB85C" d="M51 80C53 65 66 56 87 58C85 74 70 85 51 80Z"/>' +
    '<path fill="#E887A2" d="M50 3C68 14 76 34 66 50C62 56 56 58 50 58C44 58 38 56 34 50C24 34 32 14 50 3Z"/>' +
    '<path fill="#F6B4C6" d="M50 3C32 14 24 34 34 50C38 56 43 58 47 58C40 40 42 20 50 3Z"/>' +
    '<path fill="#D2668A" d="M50 3C68 14 76 34 66 50C62 56 57 58 53 58C62 40 60 20 50 3Z"/>' +
    '<path fill="#6BA750" d="M50 62C38 62 29 54 28 40C36 42 41 46 43 50C44 45 47 41 50 38C53 41 56 45 57 50C59 46 64 42 72 40C71 54 62 62 50 62Z"/>',

  tomato:
    '<path fill="#E8573F" d="M50 28C64 18 93 24 93 55C93 80 74 93 50 93C26 93 7 80 7 55C7 24 36 18 50 28Z"/>' +
    '<path fill="#C23D33" d="M82 28C89 33 93 42 93 55C93 80 74 93 50 93C44 93 39 92 34 91C64 90 88 68 82 28Z"/>' +
    '<ellipse cx="25" cy="47" rx="6" ry="10" fill="#FFFFFF" opacity=".5" transform="rotate(24 25 47)"/>' +
    '<path fill="#5B9A4B" d="M50 25C56 19 67 17 77 22C72 27 67 30 61 31C66 34 69 39 69 46C61 44 55 40 51 35C47 41 40 45 31 46C32 39 35 34 40 31C34 30 28 27 23 21C34 17 44 19 50 25Z"/>' +
    '<path fill="none" stroke="#3B6E3C" stroke-width="6" d="M50 28C50 20 53 13 58 8"/>',

  twig:
    '<path fill="none" stroke="#8A5F40" stroke-width="10" d="M9 82C32 74 56 58 90 24"/><path fill="none" stroke="#8A5F40" stroke-width="7" d="M45 65C46 50 42 40 34 28M63 51C73 54 80 58 88 66"/>' +
    '<path fill="none" stroke="#B58760" stroke-width="3" d="M14 77C34 70 56 55 82 29"/>' +
    '<path fill="#8FC56B" d="M35 31C22 29 14 19 17 5C31 7 40 17 35 31Z"/><path fill="#6BA750" d="M35 31C29 22 23 13 17 5C31 7 40 17 35 31Z"/>' +
    '<path fill="#7DB85C" d="M85 62C96 66 100 78 94 91C82 86 77 74 85 62Z"/><path fill="#5B9A4B" d="M85 62C89 72 92 82 94 91C82 86 77 74 85 62Z"/>',

  bee:
    '<ellipse cx="40" cy="27" rx="15" ry="23" fill="#CFE8F5" transform="rotate(-24 40 27)"/><ellipse cx="62" cy="25" rx="14" ry="22" fill="#E6F4FB" transform="rotate(16 62 25)"/>' +
    '<path fill="#4A3B45" d="M6 60L20 52V68Z"/>' +
    '<ellipse cx="52" cy="60" rx="39" ry="28" fill="#F9C846"/>' +
    '<path fill="#4A3B45" d="M27 38.5A39 28 0 0 1 40 33.3Q34 60 40 86.7A39 28 0 0 1 27 81.5Q21 60 27 38.5ZM51 32A39 28 0 0 1 64 33.3Q58 60 64 86.7A39 28 0 0 1 51 88Q45 60 51 32Z"/>' +
    '<path fill="#C98A1E" opacity=".28" d="M91 60A39 28 0 0 1 13 60C30 82 74 82 91 60Z"/>' +
    '<path fill="none" stroke="#4A3B45" stroke-width="3.5" d="M76 38C77 30 81 25 87 23M82 42C86 36 91 34 96 35"/><circle cx="87" cy="23" r="3.5" fill="#4A3B45"/><circle cx="96" cy="35" r="3.5" fill="#4A3B45"/>' +
    '<ellipse cx="77" cy="55" rx="4.5" ry="5.5" fill="#2E2A3B"/><circle cx="75.5" cy="53" r="1.7" fill="#FFFFFF"/>' +
    '<ellipse cx="72" cy="66" rx="5" ry="3.4" fill="#EE8C66" opacity=".6"/><path fill="none" stroke="#2E2A3B" stroke-width="3" d="M78 66C81 69 84 68 86 65"/>',

  lamp:
    '<path fill="none" stroke="#24695F" stroke-width="8" d="M50 50V84"/><path fill="#46A093" d="M24 92C24 84 36 80 50 80C64 80 76 84 76 92C76 95 74 96 71 96H29C26 96 24 95 24 92Z"/>' +
    '<path fill="#24695F" d="M58 80C68 82 76 86 76 92C76 95 74 96 71 96H52C60 94 63 86 58 80Z"/>' +
    '<path fill="#FBC95A" d="M33 10C34 6 36 4 40 4H60C64 4 66 6 67 10L84 50C86 55 83 58 79 58H21C17 58 14 55 16 50Z"/>' +
    '<path fill="#EBA234" d="M56 4H60C64 4 66 6 67 10L84 50C86 55 83 58 79 58H62C67 40 64 22 56 4Z"/>' +
    '<path fill="none" stroke="#FFE9B0" stroke-width="5" d="M37 17L28 40"/><path fill="none" stroke="#24695F" stroke-width="3" d="M70 58V68"/><circle cx="70" cy="71" r="4" fill="#E2657A"/>',

  apple:
    appleBody +
    '<path fill="#8FC56B" d="M55 20C59 6 75 0 91 5C87 20 70 28 55 20Z"/><path fill="#5B9A4B" d="M55 20C67 18 80 13 91 5C87 20 70 28 55 20Z"/>',

  orange:
    '<circle cx="50" cy="56" r="39" fill="#F9A03F"/><path fill="#E07F26" d="M78 29A39 39 0 0 1 29 88.9C62 92 88 66 78 29Z"/>' +
    '<path fill="none" stroke="#C9681B" stroke-width="4" opacity=".55" d="M40 44h0M54 50h0M44 62h0M60 66h0M32 72h0M50 78h0M68 54h0M26 58h0M72 74h.1"/>' +
    '<ellipse cx="29" cy="42" rx="6" ry="10" fill="#FFFFFF" opacity=".5" transform="rotate(36 29 42)"/>' +
    '<path fill="#5B9A4B" d="M50 16L57 21L55 29L50 26L44 30L42 22Z" stroke="#5B9A4B" stroke-width="3"/>' +
    '<path fill="#8FC56B" d="M52 22C55 7 71 0 89 4C86 20 69 29 52 22Z"/><path fill="#5B9A4B" d="M52 22C65 19 78 13 89 4C86 20 69 29 52 22Z"/>',

  banana:
    '<path fill="#FFD665" d="M8 38C13 34 19 37 22 42C32 58 50 62 63 51C72 43 76 32 77 18L90 15C98 45 88 74 64 84C38 94 12 72 6 46C5 43 6 40 8 38Z"/>' +
    '<path fill="#A85E12" opacity=".26" d="M90 15C98 45 88 74 64 84C38 94 12 72 6 46C22 68 44 78 62 69C80 60 86 38 84 16Z"/>' +
    '<path fill="none" stroke="#FFFFFF" stroke-width="5" opacity=".5" d="M30 59C42 66 56 64 66 56"/>' +
    '<path fill="#8A6A2E" d="M75 20L74 8C74 5 76 3 79 3L86 2C89 2 90 4 90 6L91 17Z"/><path fill="#7A5230" d="M5 43C4 38 8 35 13 36C12 41 10 45 6 47Z" stroke="#7A5230" stroke-width="3"/>',

  ball:
    '<circle cx="50" cy="50" r="43" fill="#7EBCC5"/>' +
    '<g transform="rotate(-24 50 50)"><path fill="#FFFDF8" opacity=".92" d="M7.7 42.5Q50 56 92.3 42.5A43 43 0 0 1 92 58.9Q50 73 8 58.9A43 43 0 0 1 7.7 42.5Z"/>' +
    '<path fill="#FFFDF8" opacity=".55" d="M15.7 76Q50 88 84.3 76A43 43 0 0 1 79 81.7Q50 91 21 81.7A43 43 0 0 1 15.7 76Z"/></g>' +
    '<path fill="#17324F" opacity=".16" d="M80 19.2A43 43 0 0 1 27 86.3C62 90 90 60 80 19.2Z"/>' +
    '<ellipse cx="33" cy="24" rx="11" ry="6" fill="#FFFFFF" opacity=".6" transform="rotate(-34 33 24)"/>',

  teddy:
    '<circle cx="24" cy="17" r="13" fill="#C98F5B"/><circle cx="76" cy="17" r="13" fill="#B27845"/><circle cx="25" cy="18" r="7" fill="#F0CFA4"/><circle cx="75" cy="18" r="7" fill="#E4BC8D"/>' +
    '<ellipse cx="18" cy="66" rx="12" ry="9" fill="#C98F5B" transform="rotate(-28 18 66)"/><ellipse cx="82" cy="66" rx="12" ry="9" fill="#B27845" transform="rotate(28 82 66)"/>' +
    '<ellipse cx="50" cy="74" rx="28" ry="23" fill="#C98F5B"/><path fill="#B27845" d="M68 56A28 23 0 0 1 40 95.5C62 94 76 78 68 56Z"/><ellipse cx="50" cy="76" rx="16" ry="15" fill="#F0CFA4"/>' +
    '<circle cx="26" cy="88" r="11" fill="#D7A06C"/><circle cx="74" cy="88" r="11" fill="#C98F5B"/><circle cx="26" cy="89" r="6" fill="#F0CFA4"/><circle cx="74" cy="89" r="6" fill="#F0CFA4"/>' +
    '<ellipse cx="50" cy="35" rx="34" ry="28" fill="#D7A06C"/><path fill="#C98F5B" d="M74 15.2A34 28 0 0 1 44 62.5C66 58 82 40 74 15.2Z"/>' +
    '<ellipse cx="50" cy="44" rx="16" ry="12" fill="#FBEBD2"/><path fill="#4A3B45" d="M43 37C47 35 53 35 57 37C58 41 53 44 50 44C47 44 42 41 43 37Z"/><path fill="none" stroke="#4A3B45" stroke-width="2.8" d="M50 43V47M43 48C45 51 49 51 50 47C51 51 55 51 57 48"/>' +
    '<circle cx="34" cy="32" r="4.4" fill="#2E2A3B"/><circle cx="66" cy="32" r="4.4" fill="#2E2A3B"/><circle cx="32.5" cy="30.5" r="1.5" fill="#FFFFFF"/><circle cx="64.5" cy="30.5" r="1.5" fill="#FFFFFF"/>' +
    '<path fill="#E2657A" d="M50 65L35 57V74ZM50 65L65 57V74Z" stroke="#E2657A" stroke-width="4"/><circle cx="50" cy="65.5" r="4.5" fill="#B94860"/>',

  cup:
    '<path fill="none" stroke="#3F8FB4" stroke-width="10" d="M72 40C92 36 96 46 92 56C88 66 78 70 66 72"/>' +
    '<path fill="#6BB3D8" d="M10 24H78C78 44 77 62 71 80C68 89 61 93 52 93H36C27 93 20 89 17 80C11 62 10 44 10 24Z"/>' +
    '<path fill="#3F8FB4" d="M64 24H78C78 44 77 62 71 80C68 89 61 93 52 93H40C60 88 66 58 64 24Z"/>' +
    '<ellipse cx="44" cy="24" rx="34" ry="11" fill="#A9D6EF"/><ellipse cx="44" cy="25.5" rx="27" ry="7.5" fill="#B9794C"/><path fill="#D29A6B" d="M17 25.5A27 7.5 0 0 1 62 20C52 27 32 30 17 25.5Z"/>' +
    '<g fill="#FFFDF8"><circle cx="22" cy="58" r="4.5"/><circle cx="37" cy="62" r="4.5"/><circle cx="53" cy="61" r="4.5"/><circle cx="67" cy="56" r="3.8"/></g>' +
    '<path fill="none" stroke="#DDF0FA" stroke-width="4.5" d="M18 40C18.5 43 18.5 45 19 48"/>',

  cat:
    '<path fill="#E99A55" d="M12 46L13 10C13 5 18 4 21 7L42 24ZM88 46L87 10C87 5 82 4 79 7L58 24Z"/><path fill="#F7B9B0" d="M20 34L21 17L35 27ZM80 34L79 17L65 27Z"/>' +
    '<path fill="#F4AE69" d="M50 20C77 20 93 37 93 58C93 80 74 94 50 94C26 94 7 80 7 58C7 37 23 20 50 20Z"/><path fill="#E08C46" d="M78 27C88 34 93 45 93 58C93 80 74 94 50 94C45 94 40 93.4 35 92C66 90 88 64 78 27Z"/>' +
    '<path fill="none" stroke="#C9703A" stroke-width="6" d="M50 22V35M37 24L39 34M63 24L61 34"/>' +
    '<path fill="#FFF3DF" d="M50 60C58 56 74 62 73 74C72 84 62 89 50 89C38 89 28 84 27 74C26 62 42 56 50 60Z"/>' +
    '<ellipse cx="31" cy="53" rx="5.5" ry="7" fill="#2E2A3B"/><ellipse cx="69" cy="53" rx="5.5" ry="7" fill="#2E2A3B"/><circle cx="29" cy="50" r="2.2" fill="#FFFFFF"/><circle cx="67" cy="50" r="2.2" fill="#FFFFFF"/>' +
    '<path fill="#D9607A" d="M44 63H56C57 67 53 70 50 70C47 70 43 67 44 63Z" stroke="#D9607A" stroke-width="2"/><path fill="none" stroke="#6B3F3A" stroke-width="3.2" d="M50 70V74M40 75C43 80 49 80 50 74C51 80 57 80 60 75"/>' +
    '<path fill="none" stroke="#FFF3DF" stroke-width="3" d="M22 68L6 65M22 75L7 78M78 68L94 65M78 75L93 78"/>',

  bird:
    '<path fill="none" stroke="#D9822B" stroke-width="5" d="M46 80V94M40 94H52M60 80V94M54 94H66"/>' +
    birdBody +
    '<path fill="#3A7CAA" d="M22 48C36 42 50 44 58 52C54 70 38 76 22 66C18 62 18 52 22 48Z"/><path fill="none" stroke="#6BAFD8" stroke-width="3.5" d="M30 56C38 54 44 55 48 58M30 64C35 63 39 64 42 65"/>',

  flower:
    '<path fill="none" stroke="#6BA750" stroke-width="7" d="M50 97C52 84 48 74 50 58"/>' +
    '<path fill="#8FC56B" d="M50 94C46 78 32 70 14 72C16 88 32 99 50 94Z"/><path fill="#6BA750" d="M50 94C38 88 26 80 14 72C16 88 32 99 50 94Z"/><path fill="#7DB85C" d="M51 88C54 75 68 67 87 70C84 84 69 93 51 88Z"/>' +
    '<g fill="#EEADBF"><circle cx="50" cy="16" r="15"/><circle cx="70" cy="30.5" r="15"/><circle cx="62.4" cy="54" r="15"/><circle cx="37.6" cy="54" r="15"/><circle cx="30" cy="30.5" r="15"/><circle cx="50" cy="37" r="16"/></g>' +
    '<path fill="none" stroke="#7A1F4A" stroke-width="3.5" opacity=".22" d="M50 25V14M61 33L70 30M57 46L62 54M43 46L38 54M39 33L30 30"/>' +
    '<circle cx="50" cy="37" r="11" fill="#F5B33E"/><path fill="#D98A26" d="M58 29.5A11 11 0 0 1 44 46.2C54 47 60 38 58 29.5Z"/><circle cx="46" cy="33" r="2.6" fill="#FFE9B0"/>',

  stone:
    '<path fill="#A3ABB8" d="M8 68C8 48 24 26 46 22C68 18 88 36 93 60C96 76 86 85 70 87C54 89 36 90 22 86C12 83 8 77 8 68Z"/>' +
    '<path fill="#7F8898" d="M82 37C88 43 91.5 51 93 60C96 76 86 85 70 87C54 89 36 90 22 86C16 84 12 81 10 77C44 82 84 76 82 37Z"/>' +
    '<path fill="none" stroke="#D3D9E1" stroke-width="7" d="M24 52C28 43 36 37 44 35"/><circle cx="56" cy="50" r="3" fill="#7F8898"/><circle cx="66" cy="60" r="2.4" fill="#636C7C"/><circle cx="44" cy="64" r="2.6" fill="#7F8898"/><circle cx="30" cy="68" r="2" fill="#7F8898"/>',

  leaf:
    '<path fill="#8FC56B" d="M16 84C2 50 24 12 92 6C94 44 78 90 34 88C26 88 20 87 16 84Z"/><path fill="#5B9A4B" d="M16 84C34 54 60 28 92 6C94 44 78 90 34 88C26 88 20 87 16 84Z"/>' +
    '<path fill="none" stroke="#D6EDC0" stroke-width="4" d="M22 77C38 52 58 32 78 18M36 58L32 38M50 43L50 25M40 54L62 58M54 39L74 42M28 68L46 74"/><path fill="none" stroke="#3B6E3C" stroke-width="7" d="M6 95C10 90 15 85 20 79"/>',

  block:
    '<g stroke-width="7"><path fill="#D9C8F3" stroke="#D9C8F3" d="M50 9L88 27L50 45L12 27Z"/><path fill="#B49BDF" stroke="#B49BDF" d="M12 31L48 48V91L12 73Z"/><path fill="#8D70CB" stroke="#8D70CB" d="M88 31L52 48V91L88 73Z"/></g>' +
    '<path fill="#FFF6E6" d="M30 49C34 43 42 47 41 56C40 64 34 69 30 73C26 65 20 58 19 50C18 42 27 41 30 49Z" opacity=".95"/>' +
    '<path fill="#FBC95A" d="M70 48L74 56L83 53L77 63L81 72L71 71L64 80L64 69L57 66L66 60Z" stroke="#FBC95A" stroke-width="2"/><ellipse cx="50" cy="27" rx="15" ry="7" fill="#86CBBE"/>',

  wood:
    '<g transform="translate(4 4) scale(.92) rotate(-20 50 50)"><path fill="#E2B581" stroke="#E2B581" stroke-width="4" d="M12 36H106L92 60H-4Z"/><path fill="#B07C4C" stroke="#B07C4C" stroke-width="4" d="M-4 62H91V69H-4Z"/><path fill="#8A5F40" stroke="#8A5F40" stroke-width="4" d="M93 61L106 39V46L93 68Z"/>' +
    '<path fill="none" stroke="#C08D58" stroke-width="3.2" d="M18 41H50M62 41H94M12 48H30M42 49C48 45 60 45 64 49C60 53 48 53 42 49ZM76 48H89M5 55H40M54 56H84"/></g>',

  coin:
    '<circle cx="52" cy="53" r="43" fill="#B9721F"/><circle cx="48" cy="48" r="43" fill="#FBC95A"/><path fill="#EBA234" d="M78 17.2A43 43 0 0 1 25 84.3C60 90 92 54 78 17.2Z"/>' +
    '<circle cx="48" cy="48" r="33" fill="#FFDF8E"/><path fill="#EBA234" stroke="#EBA234" stroke-width="6" d="M48 27L53.9 39.9L68 41.5L57.5 51.1L60.3 65L48 58L35.7 65L38.5 51.1L28 41.5L42.1 39.9Z"/>' +
    '<path fill="none" stroke="#FFFFFF" stroke-width="5" opacity=".75" d="M12 40C15 27 24 17 36 13"/>',

  water:
    '<path fill="#5FB0E0" d="M50 3C53 3 55 5 57 8C70 27 84 45 84 64C84 84 69 97 50 97C31 97 16 84 16 64C16 45 30 27 43 8C45 5 47 3 50 3Z"/>' +
    '<path fill="#3A85BA" d="M66 21.5C76 36 84 49 84 64C84 84 69 97 50 97C46 97 42 96.5 38.5 95.2C66 90 78 58 66 21.5Z"/>' +
    '<path fill="none" stroke="#DDF0FA" stroke-width="8" d="M29 64C29 56 33 48 38 41"/><circle cx="33" cy="77" r="4" fill="#DDF0FA"/>',

  sun:
    '<path fill="none" stroke="#F7B23C" stroke-width="9" d="M50 6V12M81.1 18.9L76.9 23.1M94 50H88M81.1 81.1L76.9 76.9M50 94V88M18.9 81.1L23.1 76.9M6 50H12M18.9 18.9L23.1 23.1"/>' +
    '<circle cx="50" cy="50" r="29" fill="#FFCF57"/><path fill="#F7B23C" d="M69.5 28.5A29 29 0 0 1 34.5 74.5C58 78 77 56 69.5 28.5Z"/><ellipse cx="38" cy="37" rx="9" ry="5.5" fill="#FFF0B8" transform="rotate(-38 38 37)"/>',

  rain:
    '<path fill="#C3D5E6" d="M24 62C10 62 3 53 4 43C5 34 12 28 21 28C24 14 36 6 49 7C61 8 70 16 73 27C86 25 96 33 96 45C96 55 88 62 77 62Z"/>' +
    '<path fill="#9DB6CE" d="M73 27C86 25 96 33 96 45C96 55 88 62 77 62H24C18 62 13 60.3 9.7 57.5C34 58 70 58 73 27Z"/><path fill="none" stroke="#F1F7FC" stroke-width="6" d="M31 28C34 21 40 17 47 17"/>' +
    '<g fill="#4E9FD4"><path d="M22 68C27 75 29 79 29 83C29 88 26 90 22 90C18 90 15 88 15 83C15 79 17 75 22 68Z"/><path d="M50 74C55 81 57 85 57 89C57 94 54 96 50 96C46 96 43 94 43 89C43 85 45 81 50 74Z"/><path d="M78 68C83 75 85 79 85 83C85 88 82 90 78 90C74 90 71 88 71 83C71 79 73 75 78 68Z"/></g>',

  nest:
    '<ellipse cx="50" cy="47" rx="44" ry="15" fill="#6F4C30"/>' +
    '<ellipse cx="36" cy="34" rx="16" ry="21" fill="#BFE3E6" transform="rotate(-10 36 34)"/><ellipse cx="64" cy="35" rx="16" ry="21" fill="#A5D3D8" transform="rotate(10 64 35)"/>' +
    '<g fill="#6FA9B2"><circle cx="33" cy="24" r="2.4"/><circle cx="42" cy="33" r="2"/><circle cx="30" cy="36" r="2"/><circle cx="66" cy="24" r="2.4"/><circle cx="59" cy="35" r="2"/><circle cx="72" cy="36" r="2.2"/></g><ellipse cx="29" cy="27" rx="3" ry="6" fill="#FFFFFF" opacity=".6" transform="rotate(18 29 27)"/>' +
    '<path fill="#B08252" d="M5 46C18 60 82 60 95 46C97 72 78 91 50 91C22 91 3 72 5 46Z"/><path fill="#8D6339" d="M95 46C97 72 78 91 50 91C42 91 35 89.5 29 86.8C64 86 84 70 86 52C90 50 93 48 95 46Z"/>' +
    '<path fill="none" stroke="#6F4C30" stroke-width="3.5" d="M14 64C28 70 40 66 52 72M40 60C56 66 72 62 88 66M26 78C40 76 48 84 66 82M60 74L80 72"/><path fill="none" stroke="#DDB583" stroke-width="3.5" d="M10 54C22 62 36 62 48 61M22 71L38 74M50 66L70 68M2 47L14 52M98 45L84 53M44 80L56 78"/>',

  rabbit:
    '<g fill="#CBAA95"><ellipse cx="34" cy="23" rx="11" ry="22" transform="rotate(-8 34 23)"/><ellipse cx="66" cy="23" rx="11" ry="22" transform="rotate(8 66 23)"/></g><ellipse cx="35" cy="25" rx="5" ry="15" fill="#F5B8BC" transform="rotate(-8 35 25)"/><ellipse cx="65" cy="25" rx="5" ry="15" fill="#F5B8BC" transform="rotate(8 65 25)"/>' +
    '<path fill="#B8947D" d="M50 66C68 66 78 78 78 90C78 95 75 97 70 97H30C25 97 22 95 22 90C22 78 32 66 50 66Z"/><ellipse cx="50" cy="88" rx="15" ry="10" fill="#FFF6EA"/>' +
    '<ellipse cx="50" cy="56" rx="31" ry="25" fill="#DBBFAB"/><path fill="#C09E89" d="M72 38.4A31 25 0 0 1 44 80.5C66 77 80 58 72 38.4Z"/>' +
    '<ellipse cx="43" cy="67" rx="10" ry="8" fill="#FFF6EA"/><ellipse cx="57" cy="67" rx="10" ry="8" fill="#FFF6EA"/><path fill="#FFFFFF" d="M45 73H55V79C55 81 54 82 52 82H48C46 82 45 81 45 79Z"/><path fill="none" stroke="#C09E89" stroke-width="1.5" d="M50 74V81"/>' +
    '<path fill="#E2657A" d="M45 60H55C56 63 53 66 50 66C47 66 44 63 45 60Z"/><path fill="none" stroke="#7A5A58" stroke-width="2.8" d="M50 66V69M41 70C44 74 49 73 50 69C51 73 56 74 59 70"/>' +
    '<ellipse cx="34" cy="53" rx="4.6" ry="6" fill="#2E2A3B"/><ellipse cx="66" cy="53" rx="4.6" ry="6" fill="#2E2A3B"/><circle cx="32.5" cy="50.5" r="1.9" fill="#FFFFFF"/><circle cx="64.5" cy="50.5" r="1.9" fill="#FFFFFF"/><ellipse cx="28" cy="64" rx="5" ry="3.2" fill="#F2A7B5" opacity=".7"/><ellipse cx="72" cy="64" rx="5" ry="3.2" fill="#F2A7B5" opacity=".7"/>',

  carrot:
    '<g transform="translate(10 4) scale(.86) rotate(32 50 50)"><path fill="#6BA750" d="M49 34C36 28 26 14 30 -2C42 2 50 14 51 32Z"/><path fill="#5B9A4B" d="M51 34C64 28 74 14 70 -2C58 2 50 14 49 32Z"/><path fill="#8FC56B" d="M50 36C40 22 40 4 50 -10C60 4 60 22 50 36Z"/>' +
    '<path fill="#F58A3C" d="M30 40C32 30 41 27 50 29C59 27 68 30 70 40C72 62 62 92 53 106C51 109 49 109 47 106C38 92 28 62 30 40Z"/><path fill="#D96A22" d="M61 29C66 31 69 34 70 40C72 62 62 92 53 106C51 109 49 109 47 106C60 84 64 56 61 29Z"/>' +
    '<path fill="none" stroke="#B9531A" stroke-width="3.5" d="M32 52H42M67 62H56M37 74H45M60 84H54"/><path fill="none" stroke="#FFC08A" stroke-width="5" d="M37 40V44"/></g>',

  butterfly:
    '<path fill="#BFA6E8" d="M48 50C42 20 22 4 8 10C-4 16 4 46 22 54C8 58 6 78 18 87C30 94 46 78 48 56Z"/><path fill="#A386D8" d="M52 50C58 20 78 4 92 10C104 16 96 46 78 54C92 58 94 78 82 87C70 94 54 78 52 56Z"/>' +
    '<path fill="#E7DCF8" d="M40 42C34 26 24 17 16 18C9 20 14 38 28 45Z"/><path fill="#D6C4F2" d="M60 42C66 26 76 17 84 18C91 20 86 38 72 45Z"/><circle cx="26" cy="71" r="7.5" fill="#FBC95A"/><circle cx="74" cy="71" r="7.5" fill="#EBA234"/>' +
    '<path fill="none" stroke="#5B4494" stroke-width="3.5" d="M48 30C46 20 42 14 35 11M52 30C54 20 58 14 65 11"/><circle cx="35" cy="11" r="3.4" fill="#5B4494"/><circle cx="65" cy="11" r="3.4" fill="#5B4494"/>' +
    '<rect x="44.5" y="30" width="11" height="52" rx="5.5" fill="#5B4494"/><circle cx="50" cy="33" r="7.5" fill="#5B4494"/><path fill="none" stroke="#8D70CB" stroke-width="2.5" d="M48 50H52M48 58H52M48 66H52"/>',

  bell:
    '<path fill="none" stroke="#B9721F" stroke-width="7" d="M42 16C42 5 58 5 58 16"/><circle cx="50" cy="86" r="10" fill="#9A5A17"/>' +
    '<path fill="#FBC95A" d="M50 13C70 13 77 27 78 44C79 60 83 66 90 73C95 79 92 85 85 85H15C8 85 5 79 10 73C17 66 21 60 22 44C23 27 30 13 50 13Z"/>' +
    '<path fill="#EBA234" d="M62 15.5C73 20 77.5 31 78 44C79 60 83 66 90 73C95 79 92 85 85 85H58C72 72 72 36 62 15.5Z"/>' +
    '<path fill="none" stroke="#C47D1C" stroke-width="4.5" d="M22 67H78"/><path fill="none" stroke="#FFF0B8" stroke-width="7" d="M33 50C33 39 35 31 41 26"/>',

  plant:
    '<path fill="none" stroke="#6BA750" stroke-width="6" d="M50 62C51 50 49 40 50 26"/>' +
    '<path fill="#8FC56B" d="M50 46C46 28 32 20 14 23C17 40 32 51 50 46Z"/><path fill="#6BA750" d="M50 46C38 40 26 31 14 23C17 40 32 51 50 46Z"/>' +
    '<path fill="#7DB85C" d="M51 50C54 34 68 26 87 29C84 46 69 55 51 50Z"/><path fill="#5B9A4B" d="M51 50C64 44 76 37 87 29C84 46 69 55 51 50Z"/><path fill="#A6D681" d="M50 30C40 22 41 10 52 2C62 11 61 23 50 30Z"/>' +
    '<path fill="#DD7F55" d="M27 66H73L68 91C67 95 65 97 61 97H39C35 97 33 95 32 91Z"/><path fill="#BC6040" d="M73 66L68 91C67 95 65 97 61 97H48C58 94 61 84 62 66Z"/><rect x="20" y="55" width="60" height="16" rx="6" fill="#EE9A6C"/><path fill="#CE7049" d="M66 55H74Q80 55 80 61V65Q80 71 74 71H60Q66 69 66 62Z"/>',

  can:
    '<path fill="none" stroke="#A5435C" stroke-width="7" d="M60 40C62 12 98 18 91 52C90 60 86 66 80 70"/><path fill="#C75D77" d="M34 76L13 38L20 33L42 54Z" stroke="#C75D77" stroke-width="4"/>' +
    '<g transform="rotate(-32 14 33)"><rect x="0" y="25" width="28" height="11" rx="5" fill="#F2A7B5"/></g>' +
    '<path fill="#E2748B" d="M34 42C34 38 36 36 40 36H76C80 36 82 38 82 42L85 84C85 90 82 93 76 93H40C34 93 31 90 31 84Z"/><path fill="#BF5570" d="M70 36H76C80 36 82 38 82 42L85 84C85 90 82 93 76 93H54C70 88 72 62 70 36Z"/>' +
    '<path fill="none" stroke="#FFF0F3" stroke-width="4.5" d="M33.5 56C48 60 66 60 82 56"/><path fill="none" stroke="#F7C6D0" stroke-width="5" d="M41 44V48"/><circle cx="50" cy="74" r="4" fill="#FFF0F3"/><circle cx="65" cy="74" r="4" fill="#FFF0F3"/><circle cx="57.5" cy="84" r="4" fill="#FFF0F3"/>',

  basket:
    '<path fill="none" stroke="#9B6B43" stroke-width="8" d="M14 44C14 -8 86 -8 86 44"/><path fill="none" stroke="#E0B27F" stroke-width="3" d="M17 32C22 -2 78 -2 83 32"/>' +
    '<ellipse cx="50" cy="44" rx="45" ry="11" fill="#6F4C30"/><path fill="#CF9961" d="M5 45C18 57 82 57 95 45L86 84C84 92 79 95 72 95H28C21 95 16 92 14 84Z"/><path fill="#AC7848" d="M95 45L86 84C84 92 79 95 72 95H52C74 90 80 70 82 51C88 49.5 92 47.5 95 45Z"/>' +
    '<path fill="none" stroke="#885B3B" stroke-width="3.5" d="M10 62C26 70 74 70 90 62M14 77C30 84 70 84 86 77M28 55L32 93M50 57V94M72 55L68 93"/>' +
    '<path fill="none" stroke="#EFBD82" stroke-width="7" d="M7 46C20 57 80 57 93 46"/><path fill="none" stroke="#885B3B" stroke-width="2.5" d="M20 50L25 56M36 53L40 59M54 54L57 60M70 52L72 58M84 48L85 54"/>',

  circle: '<circle cx="50" cy="50" r="32" fill="#9BBFCB"/>',
  square: '<rect x="19" y="19" width="62" height="62" rx="6" fill="#D2B1C9"/>',
  triangle: '<path d="M50 12L90 83H10Z" fill="#EDC77C"/>',
} as const;

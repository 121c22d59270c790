const icon = (inside: string) => `<svg viewBox="0 0 52 52" aria-hidden="true">${inside}</svg>`;

export const basketIcon = icon(
  '<path fill="none" stroke="#a06d42" stroke-width="4" stroke-linecap="round" d="M13 25Q26 0 39 25"/><path fill="#52b5a6" d="M19 12h8v12h-8Z"/><path fill="#e4604e" d="M28 24q-2-9 6-10 7 2 4 10Z"/><path fill="#c98f57" d="M9 24h34l-4 18q-1 3-4 3H17q-3 0-4-3Z"/><path fill="#e3b67f" d="M7 22h38q2 7-3 7H10q-5 0-3-7Z"/><path fill="none" stroke="#a06d42" stroke-width="2" stroke-linecap="round" d="M15 35h22M17 40h18"/>',
);
export const mapIcon = icon(
  '<path fill="#a3d07a" d="M6 14l13-5v31L6 45Z"/><path fill="#6fae5c" d="M19 9l14 5v31l-14-5Z"/><path fill="#a3d07a" d="M33 14l13-5v31l-13 5Z"/><path fill="none" stroke="#fffaf0" stroke-width="3.4" stroke-linecap="round" stroke-dasharray="1 6" d="M12 36q5-11 12-8t11-7"/><path fill="#e4604e" d="M38 25q-8-8-7-13 2-6 7-6t7 6q1 5-7 13Z"/><circle cx="38" cy="13" r="2.8" fill="#fffaf0"/>',
);

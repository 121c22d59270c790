const icon = (inside: string) => `<svg viewBox="0 0 52 50" fill="none" stroke="#51495A" stroke-width="1.7" stroke-linejoin="round" stroke-linecap="round" aria-hidden="true">${inside}</svg>`;

export const basketIcon = icon(
  '<path d="M12 24Q26-6 40 24" stroke-width="5"/><path d="M12 24Q26-6 40 24" stroke="#d8a566" stroke-width="2.6"/><path fill="#d8a566" d="M6 23h40l-5 21q-1 3-4 3H15q-3 0-4-3Z"/><path fill="#efc78f" d="M4 20h44v7H4Z"/><path d="M11 34h31M13 41h27M18 28l2 18M26 28v18M34 28l-2 18"/>',
);
export const mapIcon = icon(
  '<path fill="#f7ecc9" d="M5 11l14-5 14 5 14-5v33l-14 5-14-5-14 5Z"/><path d="M19 6v33M33 11v33"/><path stroke="#2f9c95" stroke-width="2.6" stroke-dasharray="4 4" d="M10 34q5-12 12-8t12-6"/><circle cx="39" cy="17" r="3.6" fill="#e4604e"/>',
);

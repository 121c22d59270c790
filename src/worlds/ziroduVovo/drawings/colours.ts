/** The light of a warm morning on the west coast: laterite, lime wash, sea-green water. Each hue from light to dark. */
export const grass = ['#bfd38c', '#a8c579', '#94b56b', '#7c9f5c'] as const;
export const leaf = ['#a9cf6f', '#7db25c', '#5a9450', '#3f7546'] as const;
export const sand = ['#f8e7c6', '#ecd2a5', '#d9b485', '#b98f66'] as const;
export const brick = ['#f0a883', '#d97f5b', '#b95f45', '#8e4638'] as const;
export const water = ['#9bd9c6', '#5fb9ae', '#3a9c9c', '#257f88', '#1c6570'] as const;
export const stone = ['#efe0c4', '#d2bb9a', '#a98c72', '#7d6659'] as const;
export const wood = ['#e0b07c', '#bd8558', '#94623f', '#6d4632'] as const;
export const cream = ['#fffaf0', '#f6e8cf', '#e2cca8'] as const;
export const gold = ['#ffdf86', '#f7bd45', '#de9430', '#b06f28'] as const;
export const red = ['#f58d70', '#df5a49', '#b8423f', '#8c3138'] as const;
export const blue = ['#a7d8e8', '#5da7c9', '#3a7ca8', '#2a587f'] as const;
export const teal = ['#9adbcb', '#4fb3a5', '#2f8a85', '#226668'] as const;
export const pink = ['#f9c4c6', '#ee8f9f', '#cf6482', '#9d4667'] as const;
export const violet = ['#d3c0ea', '#a486cc', '#7a5fa8', '#564280'] as const;
export const ink = '#3b2f3f';
/** Shadows fall to the lower right and let the ground shine through. */
export const shade = '#3f3a4a38';

export const skins = ['#f0c39c', '#d9a074', '#bb7f57', '#96603f', '#734730'] as const;
export const hair = '#2e2430';

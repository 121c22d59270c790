/**
 * Draws the web edition's line icons from single SVG paths. Both exported icons go through one
 * component that fixes the 24 by 24 grid, the round strokes and the inherited text colour; they
 * differ in path, size and stroke. The keys of the path table are also the names that the icon
 * component accepts.
 */
const shapes = {
  home: 'M4 11.5L12 4.5L20 11.5M6.5 9.8V19.5H17.5V9.8M10 19.5V14.5H14V19.5',
  worlds: 'M12 6.5A5.5 5.5 0 1 0 12 17.5A5.5 5.5 0 1 0 12 6.5M7 14.2C4 16.4 2.6 18.2 3.3 19C4.4 20.2 9 17.6 13.6 13.2C18.2 8.8 21.4 5.6 20.5 4.7C19.8 4 17.6 5.2 14.9 7.3',
  activities: 'M4 4.5H10V10.5H4ZM17 4L20.5 10.5H13.5ZM12 14A3.2 3.2 0 1 0 12 20.4A3.2 3.2 0 1 0 12 14',
  stories: 'M12 6.5C9.5 4.8 6.5 4.5 3.5 5V18C6.5 17.5 9.5 17.8 12 19.5C14.5 17.8 17.5 17.5 20.5 18V5C17.5 4.5 14.5 4.8 12 6.5V19.5',
  profile: 'M12 4.5A3.7 3.7 0 1 0 12 11.9A3.7 3.7 0 1 0 12 4.5M4.8 19.8C5.6 16.4 8.4 14.8 12 14.8C15.6 14.8 18.4 16.4 19.2 19.8',
  arrow: 'M4.5 12H19.5M13.5 6L19.5 12L13.5 18',
  back: 'M19.5 12H4.5M10.5 6L4.5 12L10.5 18',
  blog: 'M6 3.5H18V20.5H6ZM9 8.5H15M9 12H15M9 15.5H13',
} as const;

interface LineIconProps {
  shape: string;
  size: number;
  /**
   * Stroke width in grid units, which shrink with the icon: 1.8 at size 21 comes out as 1.8 * 21 /
   * 24, about 1.6 pixels.
   */
  width: number;
  className?: string;
}

/**
 * Hidden from screen readers, so whatever holds the icon must carry the words itself.
 */
const LineIcon = ({ shape, size, width, className }: LineIconProps) => (
  <svg
    className={className}
    width={size}
    height={size}
    viewBox="0 0 24 24"
    fill="none"
    stroke="currentColor"
    strokeWidth={width}
    strokeLinecap="round"
    strokeLinejoin="round"
    aria-hidden
    focusable="false"
  >
    <path d={shape} />
  </svg>
);

export const PlayIcon = ({ name }: { name: keyof typeof shapes }) => <LineIcon shape={shapes[name]} size={21} width={1.8} className="play-icon" />;

export const Lock = () => <LineIcon shape="M6 10.5H18V20H6ZM8.5 10.5V7.5A3.5 3.5 0 0 1 15.5 7.5V10.5" size={15} width={1.9} />;

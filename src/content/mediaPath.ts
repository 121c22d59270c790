/** What the app carries under each path, so that no lesson names a picture that nobody drew. */
type Animal = 'cat' | 'dog' | 'rabbit';
type Job = 'teacher' | 'farmer' | 'waste-collector';
/**
 * The template crosses each job with 2 and 3, which makes six names such as `farmer-view-2`. A new
 * job therefore also admits two view pictures.
 */
export type Square =
  | `scene-${Animal}` | Job | `${Job}-view-${2 | 3}`
  | 'paddy-plant' | 'rice' | 'carrot' | 'milk' | 'books' | 'public-park' | 'library' | 'post-office' | 'ocean' | 'island' | 'river' | 'desert';
export type Wide =
  | Animal | 'fish' | 'sparrow' | 'sparrow-video-poster' | 'frog' | 'ant' | 'snake' | 'hen' | 'plant' | 'leaf' | 'rice' | 'dal' | 'carrot' | 'milk'
  | 'pond' | 'mountain' | 'forest' | 'water' | 'boat' | 'bus' | 'monument' | 'fort';

export type DayScene =
  | 'splash' | 'grow' | 'numbers' | 'habitat' | 'shapes' | 'memory' | 'circuit' | 'world' | 'weather' | 'day-night' | 'home' | 'creative' | 'classes' | 'senses' | 'water-day' | 'push-pull';

/**
 * `rice`, `carrot` and `milk` are in both unions, so the folder tells them apart:
 * `/assets/lesson-options/rice-v1.webp` is one path, `/assets/real-media/rice.webp` another.
 */
export type PicturePath = `/assets/lesson-options/${Square}-v1.webp` | `/assets/real-media/${Wide}.webp`;
export type MediaPath = PicturePath | `/assets/my-day-scenes/${DayScene}.svg`;

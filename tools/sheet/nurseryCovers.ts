/** The cover of every nursery activity, in the order of the plan. */
import { NURSERY_ACTIVITIES } from '../../src/content/nursery/plan';
import { nurseryCoverSvg } from '../../src/nursery/covers';

export default NURSERY_ACTIVITIES.map((activity) => ({ name: activity.id, svg: nurseryCoverSvg(activity) }));

import { PageView } from '../../platform/PageView';
import { abcSource } from './abcDocument';

export const pageColour = '#fffaf2';

/** The book that reads itself. Nothing that it says or links to reaches the app. */
export const UviAlphabetStage = () => <PageView source={abcSource} background={pageColour} label="ABC with Uvi" />;

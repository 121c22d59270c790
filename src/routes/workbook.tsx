export { WorkbookListScreen as default } from '../workbook/WorkbookListScreen';

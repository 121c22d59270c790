export { WorkbookActivityScreen as default } from '../../workbook/WorkbookActivityScreen';

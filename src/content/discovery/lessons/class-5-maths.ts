/** Still to be written. */
export default undefined;

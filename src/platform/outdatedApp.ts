/** Only a browser can hold an app whose scripts are gone. */
export const renewOutdatedApp = () => {};

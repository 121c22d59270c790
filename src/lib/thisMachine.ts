/** Whether a host name stands for the machine that asks. */
export const isThisMachine = (host: string) => /^(localhost|127\.0\.0\.1|\[::1\])$/.test(host);

/** Around code that is fetched for something the customer waits for. A phone has all of it. */
export const neededCode = <Code>(code: Promise<Code>): Promise<Code> => code;

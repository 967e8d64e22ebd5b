/** On a phone, the end of a long press is no tap. */
export function dropTapAtEnd(): void {}

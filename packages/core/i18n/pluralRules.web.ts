// A browser knows the plural rules of every language.

// Only a page has a focus to lose.

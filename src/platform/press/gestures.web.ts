// A page has its gestures built in.

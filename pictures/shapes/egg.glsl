void one(vec3 p, vec3 at, float turn, vec3 its) {
  p -= at;
  p.xy *= turned(turn);
  put(egg(p, vec3(.36, p.y > 0. ? .5 : .4, .36)), its, .5);
}

void shape(vec3 p) {
  one(p, vec3(-.06, .22, -.35), .1, vec3(.93, .66, .46));
  one(p, vec3(-.36, -.16, .1), -.25, vec3(.97, .74, .55));
  one(p, vec3(.32, -.2, .25), .35, vec3(.9, .6, .4));
}

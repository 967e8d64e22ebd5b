void pod(vec3 p, bool open) {
  vec3 skin = vec3(.42, .72, .2);
  p.y += .22 * p.x * p.x;
  float shell = egg(p, vec3(.86, .2, .2));
  if (open) shell = max(max(shell, -shell - .04), p.z - .06);
  else shell -= .02 * cos(p.x * 19.) * smoothstep(.7, .4, abs(p.x));
  put(shell * .8, open && egg(p, vec3(.86, .2, .2)) < -.02 ? vec3(.62, .85, .36) : skin, .5);
  melt(rod(p, vec3(.82, 0., 0.), vec3(1., .06, 0.), .035, .035), skin, .06);
  melt(egg(p - vec3(.8, 0., 0.), vec3(.09, .08, .08)), deepGreen, .03);
  if (open)
    for (float i = -3.; i < 4.; i++) put(length(p - vec3(i * .2 - .02, 0., .03)) - .15 + .008 * i * i, vec3(.52, .82, .22), 1.);
}

void shape(vec3 p) {
  vec3 q = p - vec3(-.02, .3, -.2);
  q.xy *= turned(-.7);
  pod(q, false);
  q = p - vec3(0., -.06, .2);
  q.xy *= turned(-.42);
  pod(q, true);
  put(length(p - vec3(.42, -.42, .3)) - .14, vec3(.52, .82, .22), 1.);
  put(length(p - vec3(.12, -.5, .35)) - .13, vec3(.56, .84, .26), 1.);
}

void button(vec3 p, float large) {
  p /= large;
  vec3 white = vec3(1., .96, .9);
  float cap = max(egg(p, vec3(.52, .42, .52)), -p.y - .1);
  near /= large;
  put(max(rod(p, vec3(0., -.1, 0.), vec3(0., -.5, 0.), .19, .23), -p.y - .56), vec3(.97, .9, .8), .2);
  put(cap - .035, mix(vec3(.8, .62, .48), white, smoothstep(-.13, -.07, p.y)), .35);
  near *= large;
}

void shape(vec3 p) {
  p.yz *= turned(-.1);
  vec3 q = p - vec3(.3, .26, -.4);
  q.xy *= turned(.25);
  button(q, .85);
  q = p - vec3(-.3, .02, 0.);
  q.xy *= turned(-.2);
  button(q, 1.);
  q = p - vec3(.36, -.34, .35);
  q.xy *= turned(.5);
  button(q, .72);
}

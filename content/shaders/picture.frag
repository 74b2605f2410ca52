// colour = picture * multiply * light + coverage * add: this formula covers tint, flashes, haze, rims and glow.
#define BRIGHTEST_LIGHT 1.5

uniform sampler2DArray pictures;
uniform sampler2D light;
uniform vec2 pixel;

in vec2 at;
in vec4 factor;
in vec3 extra;
flat in vec3 kind; // page, effect of the light map, amount of bloom

layout(location = 0, index = 0) out vec4 color;
layout(location = 0, index = 1) out vec4 cover;

#ifdef MASKED
uniform mat4 maskFromScreen;
uniform vec4 maskBounds;
uniform vec4 maskArea;
uniform float maskPage;
uniform float maskInverted;

float mask() {
    vec3 plane = (maskFromScreen * vec4(gl_FragCoord.xy * pixel * 2.0 - 1.0, 1.0, 0.0)).xyz;
    vec2 share = (plane.xy / plane.z - maskBounds.xy) / maskBounds.zw;
    bool inside = all(greaterThanEqual(share, vec2(0.0))) && all(lessThanEqual(share, vec2(1.0)));
    vec2 texel = vec2(mix(maskArea.x, maskArea.z, share.x), mix(maskArea.w, maskArea.y, share.y));
    float shown = inside ? texture(pictures, vec3(texel, maskPage)).a : 0.0;
    return mix(shown, 1.0 - shown, maskInverted);
}
#endif

void main() {
    vec4 picture = texture(pictures, vec3(at, kind.x));
#ifdef MASKED
    picture *= mask();
#endif
    vec3 own = picture.rgb * factor.rgb;
#ifdef LIT
    own *= mix(vec3(1.0), texture(light, gl_FragCoord.xy * pixel).rgb * BRIGHTEST_LIGHT, kind.y);
#endif
    float covered = picture.a * factor.a;
    color = vec4(own + picture.a * extra, kind.z * covered);
    cover = vec4(covered);
}

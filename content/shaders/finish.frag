uniform sampler2D source;
uniform sampler2D bloom;
uniform float bloomPower;
uniform float vignette;
uniform float contrast;
uniform float saturation;
uniform vec4 tint;
in vec2 at;
out vec4 color;

void main() {
    vec3 world = texture(source, at).rgb + texture(bloom, at).rgb * bloomPower;
    vec2 middle = at - 0.5;
    world *= tint.rgb * (1.0 - vignette * 1.6 * dot(middle * middle, vec2(1.3, 1.5)));
    world = mix(vec3(dot(world, vec3(0.3, 0.59, 0.11))), world, saturation);
    world = clamp(world, 0.0, 1.0);
    color = vec4(world + (world * world * (3.0 - 2.0 * world) - world) * contrast, 1.0);
}

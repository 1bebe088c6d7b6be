// blend alpha, cull off, depth read
// The fall from one place into another: sheets of paper with a hole in each rush past, and stars between them.
#include "bend.glsl"
uniform float _CustomTime;

[vertex]
in vec3 Position;
in vec4 Color;
in vec2 Extra;                      // the place in the picture, 0 to 1
out float alpha;
out vec2 place;

void main()
{
    alpha = Color.a;
    // Above the middle, where the way ahead leads. A picture is 9 wide and 16 high.
    place = (Extra - vec2(0.5, 0.63)) * vec2(1.0, 1.7778);
    gl_Position = inPicture((World * vec4(Position, 1.0)).xyz);
}

[fragment]
in float alpha;
in vec2 place;
out vec4 Result;

const float Speed = 4.2;

float chance(float of)
{
    return fract(sin(mod(of, 977.0) * 12.9898) * 43758.547);
}

// From the light at the far end to the dark that lies behind him.
vec3 sheet(float of, float near)
{
    vec3 color = mix(vec3(1.0, 0.87, 0.78), vec3(0.93, 0.55, 0.62), smoothstep(0.0, 0.09, near));
    color = mix(color, vec3(0.56, 0.36, 0.68), smoothstep(0.06, 0.24, near));
    color = mix(color, vec3(0.25, 0.23, 0.52), smoothstep(0.2, 0.55, near));
    color = mix(color, vec3(0.10, 0.11, 0.28), smoothstep(0.5, 1.3, near));
    return color * (mod(of, 2.0) < 1.0 ? 1.0 : 0.88);
}

// One star in some cells of a net around the middle, which keep their form as they grow.
float star(float away, float angle, float cells, float speed, float seed)
{
    vec2 net = vec2(away * cells / 6.2831853 - speed * _CustomTime, angle / 6.2831853 * cells);
    vec2 cell = vec2(floor(net.x), mod(floor(net.y), cells));
    float luck = chance(cell.x * 7.0 + cell.y * 31.0 + seed);
    vec2 p = fract(net) - vec2(0.3 + 0.4 * fract(luck * 17.0), 0.3 + 0.4 * fract(luck * 29.0));
    float turned = atan(p.y, p.x) + 6.0 * luck + 1.5 * _CustomTime;
    // Between a tip and the notch beside it.
    float part = abs(mod(turned, 1.2566371) - 0.6283185);
    vec2 side = length(p) * vec2(cos(part), sin(part));
    float size = 0.13 + 0.13 * fract(luck * 41.0);
    float edge = dot(side - vec2(size * 0.5, 0.0), normalize(vec2(0.588, -0.309)));
    float soft = 0.0006 * cells * exp(-away);
    return luck < 0.45 ? smoothstep(soft, -soft, edge) : 0.0;
}

void main()
{
    float away = log(max(length(place), 0.002));
    float angle = atan(place.y, place.x);
    float depth = 2.6 * away - Speed * _CustomTime;
    float soft = 0.008 * exp(-away) + 0.004;
    float first = floor(depth) - 1.0;
    vec3 color = sheet(first - 1.0, exp((first - 1.0 + Speed * _CustomTime) / 2.6));
    for (float i = first; i < first + 3.5; i++)
    {
        float luck = 6.2831853 * chance(i);
        float over = depth - i + 0.24 * sin(3.0 * angle + luck) + 0.1 * sin(5.0 * angle + 3.0 * luck);
        vec3 paper = sheet(i, exp((i + Speed * _CustomTime) / 2.6));
        // Each has a pale edge, and its shade falls on the next.
        color *= 1.0 - 0.22 * smoothstep(-0.3, 0.0, over);
        paper = mix(paper * 1.25 + 0.05, paper, smoothstep(0.05, 0.05 + soft, over));
        color = mix(color, paper, smoothstep(-soft, soft, over));
    }
    float far = smoothstep(0.03, 0.12, length(place));
    color = mix(color, vec3(0.66, 0.9, 0.81), far * star(away, angle, 14.0, 3.4, 5.0));
    color = mix(color, vec3(1.0, 0.96, 0.86), far * star(away, angle + 0.2 * _CustomTime, 9.0, 3.6, 2.0));
    Result = vec4(color * alpha, alpha);
}

// blend multiply, cull off, depth read
#include "bend.glsl"
uniform vec4 _Color = vec4(1.0);

[vertex]
in vec3 Position;
out vec3 seen;

void main()
{
    vec3 p = (World * vec4(Position, 1.0)).xyz;
    seen = mix(_Color.rgb, vec3(1.0), fogAt(p));
    gl_Position = inPicture(bend(p));
}

[fragment]
in vec3 seen;
out vec4 Result;

void main()
{
    Result = vec4(seen, 1.0);
}
